/*
 * Draws each kind of offer, restarts the game and draws again, expecting the same offers in the
 * same order. Offers maps a name to the draw, and OfferNames turns each name into a test case. The
 * test first founds a save with a league, a stadium with a chef and a show, a university and a
 * prodigy, since each draw needs one of them.
 */
using Vexa.Game.Tests.LifeSim;

namespace Vexa.Game.Tests.Core;

/// <summary>What was drawn to choose from waits: nobody finds something better by ending the program.</summary>
public sealed class WaitingOffersTests
{
    /// <summary>
    /// Functions rather than results, because each must run twice: once after the save is set up
    /// and again after the restart.
    /// </summary>
    private static readonly Dictionary<string, Func<IEnumerable<string?>>> Offers = new()
    {
        ["what a university could try"] = () => MyUniversity.GetAvailablePolicies(Universities.GetMyUniversity()!, Universities.UniversityMetadatas).Select(policy => policy.Id),
        ["what a university could build"] = () => MyUniversity.GetAvailableFacilities(Universities.GetMyUniversity()!, Universities.UniversityMetadatas).Select(building => building.Id),
        ["the shop's next legends"] = () => Legends.ListQueue(Season, DataContainer.Instance.GetPlayer()!).Select(legend => legend.UniqueId),
        ["chefs for hire"] = () => KitchenStaff.ListCandidates(Home).Select(chef => chef.Id),
        ["an evening's ingredient and dishes"] = () => ChefShow.Enter(Season, Season.ListTeams[0]) is { } show ? [$"{show.StartRound()}", .. show.ListMeals().Select(meal => meal.Id)] : [],
        ["a prodigy's summer"] = () => Prodigies.DrawSummers(Prodigies.GetCharacter()!).Select(summer => summer.Text),
        ["what happens to a prodigy"] = WaitForStory,
    };

    public static TheoryData<string> OfferNames => [.. Offers.Keys];

    /// <summary>
    /// Fetched anew at each use, as are the properties below. An object kept from before the
    /// restart would show its own memory instead of what was saved.
    /// </summary>
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static UniversityEngine Universities => UniversityEngine.GetInstance();

    private static MyUniversityData MyUniversity => Universities.GetMyUniversityData()!;

    private static ProdigyEngine Prodigies => ProdigyEngine.GetInstance();

    private static Stadium Home => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(Season.ListTeams[0].Id);

    [Theory]
    [MemberData(nameof(OfferNames))]
    public void An_offer_that_was_seen_waits_for_its_coach(string name)
    {
        using TestWorld world = new();
        DataContainer.Instance.AddNewSave();
        Stadium home = ArenaGameTests.Open(SmallLeague.Found(), 0);
        home.RecruitChef(StadiumEngine.GetInstance().GenerateChef());
        home.IsCuisineShowAvailable = true;
        // The chef and the show were set on the stadium object itself, so they are written down
        // before the restart reads the save.
        StadiumEngine.GetInstance().StadiumContainer.SaveListStadiumsSync();
        Universities.CoachTakesOwnership(12);
        Prodigies.CreateCharacter(0, "Robin", "Varga");

        // The spread runs the draw to its end here. A lazy query left unread would first run after
        // the restart, and the test would compare the second draw with itself.
        List<string?> seen = [.. Offers[name]()];
        DataContainer.Instance.RestartGame();

        // Two empty lists are equal too, for instance when no chef show can be entered, so an
        // empty draw must fail by itself.
        Assert.NotEmpty(seen);
        Assert.Equal(seen, Offers[name]());
    }

    private static IEnumerable<string?> WaitForStory()
    {
        ProdigyCharacter prodigy = Prodigies.GetCharacter()!;
        ProdigyRandomEvent? story = ProdigyEventsMetadatas.GenerateEventIfNeeded(Prodigies.ProdigyMetadata, prodigy);
        // Not every moment has a story, so games are played until one comes up. A story that
        // waited through the restart is there at the first question, without another game.
        while (story is null)
        {
            Prodigies.SimulateGame(prodigy);
            story = ProdigyEventsMetadatas.GenerateEventIfNeeded(Prodigies.ProdigyMetadata, prodigy);
        }

        return [story.Id, $"{story.State}"];
    }
}
