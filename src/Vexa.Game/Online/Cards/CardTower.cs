namespace Vexa.Game.Online;

/// <summary>The game that cards play: a team of ten against one that is a little stronger on each level.</summary>
public static class CardTower
{
    public const int GamesADay = 5;

    private const int FirstRating = 30;
    private const int Spread = 5;

    /// <summary>Better than any card: whoever plays every day passes all other coaches after about a year. With 99, he would after some months, and climb for ever.</summary>
    private const int BestRating = 115;

    /// <summary>What the players on level 0 and above can carry, from worst to best: their five ratings together, as on a card.</summary>
    public static (int Lowest, int Highest) GetPowers(int level) =>
        (Rate(level + FirstRating - Spread) * AgeOfPlayerMetadata.RatingsCount, Rate(level + FirstRating + Spread) * AgeOfPlayerMetadata.RatingsCount);

    /// <summary>The cards in the coach's name.</summary>
    public static BasketballTeam CreateTeam(SportsTeam coachTeam, IEnumerable<AgeOfPlayerMetadata> cards)
    {
        BasketballTeam team = new(coachTeam.City, coachTeam.Name, DataContainer.Instance.GetTeamData().ListColors.Sample()?.Code ?? coachTeam.Color) { Logo = coachTeam.Logo };
        team.ListPlayers.Clear();
        foreach (AgeOfPlayerMetadata card in cards)
        {
            BasketballPlayer player = CompactPlayer.CreatePlayer(ToPlayer(card));
            // The same face as on the card, unless one card stands for several players.
            player.Id = team.GetPlayerById(card.Id) is null ? card.Id : player.Id;
            player.Gender = card.IsWoman ? Npc.GenderFemale : Npc.GenderMale;
            player.Age = card.Age;
            player.CurrentContract = new SportsContract();
            team.AddNewPlayer(player);
        }

        team.OrganizePositions();
        return team;
    }

    public static BasketballTeam CreateOpponent(int level)
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        TeamName name = teams.ListTeamNames.Sample() ?? new TeamName();
        return new CompactTeam
        {
            City = teams.ListCities.Sample()?.Name ?? "",
            Name = name.Name,
            Logo = name.Logo,
            Color = teams.ListColors.Sample()?.Code ?? "",
            ListPlayers = [.. Enumerable.Range(0, CardHouse.CardsCount).Select(place => CreatePlayer(place, level))],
        }.CreateBasketballTeam();
    }

    /// <summary>All five ratings are one draw: some of them are good, and some aren't.</summary>
    private static CompactPlayer CreatePlayer(int place, int level)
    {
        CompactPlayer player = new() { Id = place + 1, Name = DataContainer.Instance.GetListLastNames().Sample() ?? "", Position = place % CardHouse.PositionsCount, Level = SportsPlayer.PlayerLevelNormal };
        player.SetAllStatsToX(Rate(level + FirstRating + RandomExtension.NextInt(-Spread, Spread)));
        return player;
    }

    private static CompactPlayer ToPlayer(AgeOfPlayerMetadata card) => new()
    {
        Name = card.Name,
        Position = card.Position,
        Level = SportsPlayer.PlayerLevelNormal,
        Shooting = Rate(card.Shooting),
        Shooting3 = Rate(card.Shooting3),
        Rebounds = Rate(card.Rebounds),
        Passing = Rate(card.Passing),
        Defense = Rate(card.Defense),
    };

    private static int Rate(int rating) => Math.Clamp(rating, 1, BestRating);
}
