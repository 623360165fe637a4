/*
 * Checks the cards: how rarity and ratings are made, how a house of ten is chosen and kept, and
 * how such a team fares in the tower. Own turns catalogue entries into a profile, CardHouse.Open
 * picks or restores the ten places, and CardTower makes a playable team of them. The seeds keep
 * the chance in card making and games repeatable.
 */
namespace Vexa.Game.Tests.Online;

public sealed class CardsTests
{
    private static List<AgeOfPlayerMetadata> Catalogue => GameAssets.Get<AgeOfPlayerMetadatas>().ListPlayers;

    /// <summary>
    /// Both ends of a range belong to it. Of the rolls from 1 to 100, 49 are common, 25 uncommon,
    /// 15 rare, 8 epic and 3 Dravenic.
    /// </summary>
    [Theory]
    [InlineData(1, 49, AgeOfPlayerMetadata.RarityType.Common)]
    [InlineData(50, 74, AgeOfPlayerMetadata.RarityType.Uncommon)]
    [InlineData(75, 89, AgeOfPlayerMetadata.RarityType.Rare)]
    [InlineData(90, 97, AgeOfPlayerMetadata.RarityType.Epic)]
    [InlineData(98, 100, AgeOfPlayerMetadata.RarityType.Dravenic)]
    public void A_roll_decides_the_rarity(int first, int last, AgeOfPlayerMetadata.RarityType rarity) =>
        Assert.Equal((rarity, rarity), (AgeOfPlayerMetadata.GetRarity(first), AgeOfPlayerMetadata.GetRarity(last)));

    [Fact]
    public void All_power_becomes_ratings_and_what_others_cannot_hold_are_rebounds()
    {
        using TestWorld world = new(seed: 41);
        AgeOfPlayerMetadata center = AgeOfPlayerMetadata.GeneratePlayer("Ada Moss", 4, 600, false);
        // A power of 600 gives a rating of 600 / 5 = 120. Shooting and defense stop at 99, and
        // what they cannot take goes to the rebounds, which may pass 99, so that no power is lost.
        Assert.Equal((600, 120, 99, 99), (center.GetPower(), center.GetPlayerRating(), center.Shooting, center.Defense));
        Assert.True(center.Rebounds > 99);
        Assert.Equal(0, AgeOfPlayerMetadata.GeneratePlayer("Nobody", 7, 10, false).GetPower());
    }

    [Fact]
    public void The_house_keeps_what_was_put_up_also_after_the_next_download()
    {
        using TestWorld world = new(seed: 42);
        // Four of every ten catalogue entries, so there is something to choose from and something
        // left outside the house.
        MpCardsProfile profile = Own(Catalogue.Where((_, place) => place % 10 < 4));
        CardHouse house = CardHouse.Open(profile);
        Assert.Equal([0, 1, 2, 3, 4, 0, 1, 2, 3, 4], house.Players.Select(player => player.Position));
        Assert.Equal(10, house.MetadataIds.Distinct().Count());
        // At most one owned card of the same position may be stronger than one in the house, which
        // means the two strongest of each position were picked.
        Assert.All(house.Players, player => Assert.InRange(profile.ListPlayers().Count(other => other.Position == player.Position && other.GetPower() > player.GetPower()), 0, 1));

        AgeOfPlayerMetadata best = profile.ListPlayers().Where(player => player.Position == 2 && !house.Has(player)).MaxBy(player => player.GetPower())!;
        house.Put(house.FindPlaceFor(best), best);
        // Two of one position change places, and nobody gets lost.
        house.Put(2, house.Players[7]);
        // Before the first download there are no cards.
        Assert.Empty(CardHouse.Open(Own([])).Players);
        // Opening with an empty profile in between must not wipe the choice. The full profile then
        // finds the same ten in the same places, swaps included, instead of picking the strongest
        // afresh.
        Assert.Equal(house.MetadataIds, CardHouse.Open(Own(profile.ListPlayers())).MetadataIds);
        Assert.Contains(best.Id, house.MetadataIds);
        Assert.Equal(10, house.MetadataIds.Distinct().Count());
    }

    /// <summary>Else whoever has them would climb for ever.</summary>
    [Fact]
    public async Task The_best_cards_there_are_lose_most_games_high_up()
    {
        using TestWorld world = new(seed: 44);
        // The two strongest cards of each position, the best house the catalogue allows.
        List<AgeOfPlayerMetadata> best = [.. Catalogue.GroupBy(card => card.Position).SelectMany(position => position.OrderByDescending(card => card.GetPower()).Take(2))];
        int won = 0;
        for (int game = 0; game < 100; game++)
        {
            won += (await OnlineMatch.Play(CardTower.CreateTeam(MatchTeams.Create("Seattle"), best), CardTower.CreateOpponent(150))).HasWon ? 1 : 0;
        }

        // At least one win, so the tower is not hopeless, and at most 45 of 100, so that even
        // these cards lose more often than not.
        Assert.InRange(won, 1, 45);
    }

    [Fact]
    public void One_card_alone_is_a_whole_team_and_none_is_no_house()
    {
        using TestWorld world = new(seed: 43);
        Assert.Empty(CardHouse.Open(Own([])).Players);
        CardHouse house = CardHouse.Open(Own([Catalogue[0]]));
        BasketballTeam team = CardTower.CreateTeam(MatchTeams.Create("Seattle"), house.Players);
        // A single card fills all ten places. DistinctBy would fold copies that share an id, so
        // the count of ten shows that each has its own.
        Assert.Equal(10, team.ListPlayers.DistinctBy(player => player.Id).Count(player => player.Name == Catalogue[0].Name));
    }

    /// <summary>
    /// A profile holds only the ids of the cards; their values come from the catalogue. An empty
    /// sequence gives a profile without cards.
    /// </summary>
    private static MpCardsProfile Own(IEnumerable<AgeOfPlayerMetadata> players) => new() { ListCards = [.. players.Select(player => new AgeOfPlayerCard { MetadataId = player.Id })] };
}
