namespace Vexa.Game.Services;

/// <summary>Takes a gift that lies in the player's account. What it brings is settled before, so that it stays the same however often it is asked for.</summary>
[SavedRecord]
public sealed class GiftRequest : ServerRequest
{
    private const int MostTakenGifts = 500;
    private const string SourceOfTraining = "leaderboards";
    private const string SourceOfFranchise = "playfab";

    public string ItemInstanceId = "";

    /// <summary>The kind of gift, which tells what it is for.</summary>
    public string? ItemId;

    /// <summary>For the team.</summary>
    public int TrainingPoints;

    /// <summary>For the franchise player.</summary>
    public int FranchisePoints;

    /// <summary>Of a legend, his unique id.</summary>
    public string? LegendId;

    public string? EventPlayerId;

    /// <summary>Who has joined the team with it.</summary>
    [NotStored]
    public string? NewPlayerId { get; private set; }

    public override string Subject => ItemInstanceId;

    public override Task<bool?> Ask() => BackendAccount.Instance.ConsumeItem(ItemInstanceId, Id);

    public override void Give()
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The coach has no team.");
        if (TrainingPoints > 0)
        {
            team.EarnTrainingPoints(TrainingPoints, SourceOfTraining);
        }
        else if (FranchisePoints > 0)
        {
            MyPlayerEngine.GetInstance().AddTrainingPoints(FranchisePoints, SourceOfFranchise);
        }
        else if (LegendId is not null && FindLegend(LegendId) is { } legend)
        {
            NewPlayerId = Legends.Give(season, team, legend).Id;
        }
        else if (EventPlayerId is not null && EventPlayers.Find(EventPlayerId) is { } guest)
        {
            NewPlayerId = EventPlayers.Sign(season, team, guest).Id;
        }

        List<string> taken = DataContainer.Instance.GetGlobalPlayerProfile().TakenGifts;
        taken.Add(ItemInstanceId);
        taken.RemoveRange(0, Math.Max(0, taken.Count - MostTakenGifts));
        Career.Save(withGameDays: false);
    }

    /// <summary>By his id; without one, anyone who could come.</summary>
    public static BasketballPlayer? FindLegend(string? id) =>
        id is null ? Legends.DrawPresent(Career.Season!, Career.Team) : Legends.GetAll().Find(legend => legend.UniqueId == id);
}
