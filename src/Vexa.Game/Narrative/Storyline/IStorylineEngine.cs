namespace Vexa.Game.Narrative;

/// <summary>The story that runs through all seasons of a career: the rival, and what lies behind him.</summary>
public interface IStorylineEngine
{
    /// <summary>Answers whether today's message offers a reward.</summary>
    bool OnSeasonDayPassed(PlayerProfile player, SportsTeam team, SportsTeam? rivalTeam, int day, bool isPlayoffs, SeasonConfig seasonConfig);

    /// <summary>Makes the two clubs each other's rivals.</summary>
    void CreateNewRival(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam);

    /// <summary>The season's result, which is not yet in the history, may open the next chapter.</summary>
    void OnSeasonFinished(PlayerProfile player, SportsTeam coachTeam, SportsTeam? rivalTeam, bool hasWonCup, bool isRivalryEnabled);

    bool HasStartedZuzovaChapter(PlayerProfile player);

    /// <summary>The coach wants no more of the Zuzovas: somebody else takes over the rival's bench.</summary>
    void DisableRivalry(PlayerProfile player, SportsTeam rivalTeam);

    // The ten games at its end.

    bool HasStartedRedezazavaChapter(PlayerProfile playerProfile);

    /// <summary>How the stranger introduces himself.</summary>
    string GetRedezazavaFirstDialog(SportsTeam coachTeam);

    /// <summary>The offer to make the next game one of the ten, when it comes today.</summary>
    RandomEvent? GetRandomEvent(PlayerProfile playerProfile, BasketballSeason season, SportsTeam coachTeam);

    void OnRedezazavaGameEnded(PlayerProfile player, SportsTeam coachTeam, bool hasWon);

    bool HasLostRedezazavaChapter(PlayerProfile playerProfile);

    /// <summary>Ten more for whoever has lost them.</summary>
    void RetryRedezazavaChapter(PlayerProfile player);
}
