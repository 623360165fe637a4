namespace Vexa.Game.CareerModes;

/// <summary>What the franchise player's career is made of: rewards, prices, people, things and what is said. Chances are in percent.</summary>
public sealed class MyPlayerMetadata
{
    public int BaseBonusTpPerGamePerLevel { get; init; }
    public int GameScoreMultiplierForBonus { get; init; }
    public int BaseUpgradePrice { get; init; }
    public double UpgradePriceCoefficient { get; init; }
    public int LegendaryPlayerPrice { get; init; }
    public int ContractRenewalPointsPerRating { get; init; }

    public MyPlayerBadgesCategories BadgesCategories { get; init; } = new();
    public MyPlayerItems MyPlayerItems { get; init; } = new();

    /// <summary>The weakest first.</summary>
    public List<MyPlayerSponsor> ListSponsors { get; init; } = [];

    // What the manager says to somebody who wants to leave, by how much he would be missed.

    public List<string> ListAskForTradeLowApproval { get; init; } = [];
    public List<string> ListAskForTradeAverageApproval { get; init; } = [];
    public List<string> ListAskForTradeHighApproval { get; init; } = [];

    public int ProbabilityToGetFriendAtSeasonEnd { get; init; }
    public int ProbabilityToGetFriendWinMessage { get; init; }
    public List<MyPlayerFriend> ListFriends { get; init; } = [];
    public List<string> ListNewFriendGenericMessages { get; init; } = [];
    public List<string> ListPostGameFriendMessages { get; init; } = [];

    public int ProbabilityOfRandomEvent { get; init; }
    public MyPlayerEvents GenericRandomEvents { get; init; } = new();

    /// <summary>On this day others ask him to stay, or to come.</summary>
    public int DayForConvincingMessage { get; init; }

    public int MaxWinsNumberForConvincing { get; init; }
    public int ProbabilityToSendConvincingMessages { get; init; }
    public List<string> ListConvincingTeammatesMessages { get; init; } = [];
    public List<string> ListConvincingOpponentMessages { get; init; } = [];
    public List<string> ListNewTeamWelcomeMessages { get; init; } = [];

    /// <summary>Whom the player's story sets against him.</summary>
    public string RivalName { get; init; } = "";

    public int RivalIntroductionDay { get; init; }
    public int RivalIntroductionSeason { get; init; } = 2;
    public string RivalIntroductionMessage { get; init; } = "";

    // What the rival writes after the season: after a title of the player, of his own, of somebody else.

    public List<string> RivalCoachChampionMessages { get; init; } = [];
    public List<string> RivalChampionMessages { get; init; } = [];
    public List<string> RivalSeasonEndMessages { get; init; } = [];

    public List<MyPlayerCar> ListCars { get; init; } = [];
    public List<MyPlayerRuneMetadata> ListRunesMetadatas { get; init; } = [];
    public int ProbabilityToGetAFanPostGame { get; init; }
    public List<MyPlayerFamousFan> ListFamousFans { get; init; } = [];
    public List<string> ListFamousFanUnlockMessages { get; init; } = [];

    public MyPlayerSponsor? GetSponsorById(string? id) => ListSponsors.Find(sponsor => sponsor.Id == id);

    public MyPlayerFriend? GetFriendById(string id) => ListFriends.Find(friend => friend.Id == id);

    public MyPlayerCar? GetCarById(string? id) => ListCars.Find(car => car.Id == id);

    public MyPlayerRuneMetadata? GetRuneById(string? id) => ListRunesMetadatas.Find(rune => rune.Id == id);
}
