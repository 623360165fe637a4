namespace Vexa.Game.Online;

/// <summary>The player's club below the arena. It belongs to him and not to a career, begins with nothing, and is trained between two runs.</summary>
[SavedRecord]
public sealed class DungeonTeam : CompactTeam
{
    private const int PlayersCount = 10;
    private const int PositionsCount = 5;
    private const int FirstRating = 5;

    /// <summary>Never below 0, like the other one.</summary>
    public int TrainingPoints = 10000;

    public int SoftCurrency;
    public int StatsDungeonStarted;
    public int StatsDungeonEnd;
    public int StatsDungeonWins;

    /// <summary>How many rooms the best run saw.</summary>
    public int StatsHighestLevel;

    public List<string>? ListOwnedShoes = [];

    /// <summary>Who wore which in the last run. He puts them on again for the next one.</summary>
    public Dictionary<string, string> MapPlayerIdAndShoeId = [];

    public int MainOffenseStrategy;
    public int SecondaryOffenseStrategy;
    public int MainDefenseStrategy;
    public int SecondaryDefenseStrategy;

    /// <summary>A new club that looks like the coach's own.</summary>
    public static DungeonTeam Create(BasketballTeam coachTeam)
    {
        DungeonTeam club = new() { City = coachTeam.City, Name = coachTeam.Name, Color = coachTeam.Color, Logo = coachTeam.Logo };
        club.ChoosePlays();
        List<string> names = [.. DataContainer.Instance.GetListLastNames()];
        names.Shuffle();
        for (int i = 0; i < PlayersCount; i++)
        {
            CompactPlayer player = new()
            {
                Id = i,
                EventId = RandomExtension.GenerateShortId(),
                Name = names[i],
                Position = i % PositionsCount,
                Level = SportsPlayer.PlayerLevelNormal,
                Gender = coachTeam.ListPlayers.FirstOrDefault()?.Gender ?? SportsPlayer.GenderMale,
            };
            player.SetAllStatsToX(FirstRating);
            club.ListPlayers.Add(player);
        }

        return club;
    }

    /// <summary>Gives a club that was founded with rookies and without plays what a new one has, and back what it paid too much for its passing.</summary>
    public void CatchUp()
    {
        if (ListPlayers.TrueForAll(player => player.Level != SportsPlayer.PlayerLevelRookie))
        {
            return;
        }

        ListPlayers.ForEach(player => player.Level = Math.Max(player.Level, SportsPlayer.PlayerLevelNormal));
        if ((MainOffenseStrategy, SecondaryOffenseStrategy, MainDefenseStrategy, SecondaryDefenseStrategy) == (0, 0, 0, 0))
        {
            ChoosePlays();
        }

        // What wins nothing once cost as much as all the rest.
        AddTrainingPoints((DungeonSchool.ShareOfTrifle - 1) * DungeonSchool.ListRatings(ListPlayers).Where(rating => DungeonSchool.IsTrifle(rating.Index))
            .Sum(rating => DungeonSchool.GetTrainingPrice(rating.Index, FirstRating, rating.Player.GetRatingByIndex(rating.Index) - FirstRating)));
    }

    /// <summary>The better one of each position starts; the others sit on the bench.</summary>
    public List<CompactPlayer> ListLineup()
    {
        List<CompactPlayer> starters = [.. ListPlayers.GroupBy(player => player.Position).OrderBy(rivals => rivals.Key).Select(rivals => rivals.MaxBy(DungeonSchool.GetAverage)!)];
        return [.. starters, .. ListPlayers.Except(starters)];
    }

    /// <summary>The whole club as it goes down. Each player keeps his id, by which he gets his shoes.</summary>
    public BasketballTeam CreateRunTeam()
    {
        BasketballTeam team = CreateBasketballTeam();
        List<string?> lineup = [.. ListLineup().Select(player => player.EventId)];
        team.ListPlayers.Sort((first, second) => lineup.IndexOf(first.Id).CompareTo(lineup.IndexOf(second.Id)));
        GivePlays(team);
        return team;
    }

    public void GivePlays(BasketballTeam team) =>
        (team.MainOffenseStrategy, team.SecondaryOffenseStrategy, team.MainDefenseStrategy, team.SecondaryDefenseStrategy) =
        (MainOffenseStrategy, SecondaryOffenseStrategy, MainDefenseStrategy, SecondaryDefenseStrategy);

    public void TakePlays(BasketballTeam team) =>
        (MainOffenseStrategy, SecondaryOffenseStrategy, MainDefenseStrategy, SecondaryDefenseStrategy) =
        (team.MainOffenseStrategy, team.SecondaryOffenseStrategy, team.MainDefenseStrategy, team.SecondaryDefenseStrategy);

    public void AddSoftCurrency(int bonus) => SoftCurrency = Add(SoftCurrency, bonus);

    public void AddTrainingPoints(int bonus) => TrainingPoints = Add(TrainingPoints, bonus);

    public void SpendSoftCurrency(int price) => AddSoftCurrency(-price);

    public void SpendTrainingPoints(int price) => AddTrainingPoints(-price);

    public void AddNewShoe(string shoeId) => GetListOwnedShoes().Add(shoeId);

    public List<string> GetListOwnedShoes() => ListOwnedShoes ??= [];

    protected override BasketballPlayer CreatePlayer(CompactPlayer compact)
    {
        BasketballPlayer player = base.CreatePlayer(compact);
        (player.Id, player.Gender) = (compact.EventId ?? player.Id, compact.Gender);
        return player;
    }

    private void ChoosePlays()
    {
        (MainOffenseStrategy, SecondaryOffenseStrategy) = (BasketballTeam.DrawOffense(), BasketballTeam.DrawOffense());
        (MainDefenseStrategy, SecondaryDefenseStrategy) = (BasketballTeam.DrawDefense(), BasketballTeam.DrawDefense());
    }

    private static int Add(int amount, int bonus) => (int)Math.Clamp((long)amount + bonus, 0, int.MaxValue);
}
