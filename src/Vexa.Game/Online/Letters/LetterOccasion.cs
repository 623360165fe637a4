namespace Vexa.Game.Online;

/// <summary>Why somebody across the street writes a letter.</summary>
public enum LetterOccasion
{
    /// <summary>The player has moved in with a franchise.</summary>
    NewHouse,

    ContestWon,
    ContestNearlyWon,
    ContestInTheMiddle,
    ContestLast,

    /// <summary>His franchise played without him.</summary>
    ContestMissed,

    /// <summary>He plays for nobody yet.</summary>
    ContestOpen,

    TowerUnknown,
    TowerReward,
    TowerTop,
    TowerEnded,

    FirstGame,
    Promoted,
    Relegated,

    /// <summary>He has beaten somebody who was better on paper.</summary>
    Upset,

    /// <summary>He hasn't been on a train yet.</summary>
    TrainsUnknown,

    /// <summary>He hasn't seen yet that there is another event every night.</summary>
    NightsUnknown,

    RideWon,
    RideGoal,
    RideEnded,

    LadderSeasonEnded,
    LadderSeasonWon,
    Away,

    /// <summary>Somebody has a place left in his own league.</summary>
    LeagueInvitation,

    LeagueWon,
    LeagueEnded,
}
