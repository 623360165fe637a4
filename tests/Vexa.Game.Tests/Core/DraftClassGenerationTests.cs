/*
 * Checks how a draft class is made from imported players: they come first, fresh ones fill it up
 * to 75, and each prospect is tied to a university. The class is read again after a restart, so
 * the checks hold for what was stored.
 */
namespace Vexa.Game.Tests.Core;

public sealed class DraftClassGenerationTests
{
    [Theory]
    [InlineData(0, 75)]
    [InlineData(10, 75)]
    [InlineData(90, 75)]
    public async Task Imported_prospects_come_first_and_everyone_gets_a_university(int imported, int size)
    {
        using TestWorld world = new(seed: 1);
        List<BasketballPlayer> players = BasketballGenerator.GenerateListPlayers(imported, SportsPlayer.PlayerLevelAllStar);
        // Two universities become friends before the class is made, because friendship decides
        // which prospects are revealed.
        List<UniversityData> universities = UniversityEngine.GetInstance().GetListUniversities();
        (universities[2].Friendship, universities[3].Friendship) = (3, 5);

        await DraftClass.GenerateDraftClassFromList<BasketballDraftClass>(players, isWomenLeague: false);
        DataContainer.Instance.RestartGame();
        BasketballDraftClass draftClass = DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!;

        Assert.Equal(size, draftClass.ListPlayers.Count);
        // Of 90 imported players the first 75 stay; of 10 all stay, followed by 65 fresh ones.
        Assert.Equal(players.Take(size).Select(player => player.Id), draftClass.ListPlayers.Take(Math.Min(imported, size)).Select(player => player.Id));
        // The imported players were made as all-stars, so this shows that their level is reset.
        Assert.All(draftClass.ListPlayers, player => Assert.Equal(SportsPlayer.PlayerLevelRookie, player.PlayerLevel));
        Assert.All(draftClass.ListPlayers.Skip(imported), fresh => Assert.InRange(fresh.Age, 18, 22));
        Assert.InRange(draftClass.MapPlayerIdAndTitles.Values.Count(title => title == DraftClass.TitleAllStar), 1, 3);
        Assert.Single(draftClass.MapPlayerIdAndTitles.Values, DraftClass.TitleCoachesChoice);

        // One friend tells of its best prospect, the closer one of all, and nobody is told of twice.
        IEnumerable<BasketballPlayer> Students(int place) => draftClass.ListPlayers.Where(player => player.UniversityId == universities[place].Id);
        // Friendship 3 reveals the best rated student and friendship 5 all of them. Both sides are
        // sorted because the order of revealing doesn't matter.
        Assert.Equal(
            Students(2).OrderByDescending(player => player.GetPlayerRating()).Take(1).Concat(Students(3)).Select(player => player.Id).Order(),
            draftClass.ListRevealedPlayers.Order());
        Assert.False(draftClass.HasMorePlayersToScout());

        // The universities keep what this class means for them.
        Assert.Equal(
            draftClass.ListPlayers.GroupBy(player => player.UniversityId).ToDictionary(students => students.Key, students => students.Count()),
            UniversityEngine.GetInstance().GetListUniversities()
                .Where(university => university.ListUniversityRankedPlayers.Count > 0)
                .ToDictionary(university => university.Id, university => university.ListUniversityRankedPlayers.Count));
    }
}
