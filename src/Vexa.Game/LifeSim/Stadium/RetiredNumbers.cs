namespace Vexa.Game.LifeSim;

/// <summary>The numbers that nobody wears any more, because of those who did. Their banners hang at the coach's arena.</summary>
public static class RetiredNumbers
{
    public const int Price = 5_000;
    private const int SmallestArena = 2;

    /// <summary>By name.</summary>
    public static List<RetiredPlayer> List() => List(isNumberRetired: true);

    /// <summary>The numbers that nobody at this club gets any more. Only the coach's has retired any.</summary>
    public static HashSet<int> ListNumbers(SportsTeam club) =>
        club.Id == DataContainer.Instance.GetPlayerTeamId() ? [.. List().Select(player => player.JerseyNumber)] : [];

    /// <summary>Former players whose number is still free, by name.</summary>
    public static List<RetiredPlayer> ListCandidates() => List(isNumberRetired: false);

    /// <summary>Why no number can be retired now, as the key of a text.</summary>
    public static string? Refuse(Season season, Stadium stadium) =>
        !season.Mode.LeadsClub ? "my_player_feature_locked"
        : stadium.Size < SmallestArena ? "stadium_retired_stadium_level_error"
        : ListCandidates().Count == 0 ? "stadium_retired_no_retired_yet"
        : stadium.Money < Price ? "stadium_retired_money_error"
        : null;

    /// <summary>Hangs up the banner, and pays for it in the same step. Whoever wears the number now gets another one.</summary>
    public static Task<CareerStepResult> Retire(string playerId) => CareerStep.Run(() =>
    {
        DataContainer container = DataContainer.Instance;
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        List<RetiredPlayer> players = container.GetListRetiredPlayers();
        if (players.Find(player => player.Id == playerId) is { IsNumberRetired: false } honored
            && stadiums.GetNullableStadiumByTeamId(container.GetPlayerTeamId()) is { Money: >= Price } stadium)
        {
            honored.IsNumberRetired = true;
            container.SaveListRetiredPlayers(players);
            Career.Team.GiveUpNumber(honored.JerseyNumber);
            Career.Save(withGameDays: false);
            stadium.AddMoney(-Price, false);
            stadiums.SaveListStadiumsSync();
        }

        return Task.CompletedTask;
    });

    private static List<RetiredPlayer> List(bool isNumberRetired) =>
        [.. DataContainer.Instance.GetListRetiredPlayers().Where(player => player.IsNumberRetired == isNumberRetired).OrderBy(player => player.Name, StringComparer.Ordinal)];
}
