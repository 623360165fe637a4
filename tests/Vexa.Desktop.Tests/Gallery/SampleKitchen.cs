/*
 * Prepares the coached team's arena for the screens about its chef and its monuments. AwaitChef
 * builds on Hire, while LookAtStatue and ChooseTrophy run Honor first and then return the
 * arguments their screen opens with. Hire, Honor and the creation of the contest check for earlier
 * results, so these steps can be called repeatedly on the same career.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>A chef of the coach's own who is awaited in the studio, and a hall with monuments.</summary>
internal static class SampleKitchen
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static Stadium Arena => Engine.StadiumContainer.GetStadiumByTeamId(SampleSeason.Coached.Id);

    public static INavigationArgs? Hire()
    {
        // A chef who is already there stays, with whatever titles and stars he has.
        if (Arena.Chef is null)
        {
            StadiumChef chef = Engine.GetListAvailableChefs()[0];
            (chef.DravenicChefTitles, chef.ChefStars) = (2, 1);
            Engine.RecruitChef(Arena, chef, SampleSeason.Coached.Id);
        }

        return null;
    }

    /// <summary>An evening of the contest, which may have begun weeks ago.</summary>
    public static INavigationArgs? AwaitChef()
    {
        Hire();
        (Arena.IsCuisineShowAvailable, Arena.IsCuisineShowFinished) = (true, false);
        Engine.FillEmptyChefsSpot(SampleSeason.Coached.Id);
        // A stored contest is kept, since a new one would discard its progress.
        if (Engine.StadiumContainer.GetChefChallenge() is null)
        {
            StadiumChefChallenge contest = new(Engine.StadiumData.StadiumChefData, Engine.StadiumContainer, Arena);
            Engine.StadiumContainer.SaveChefChallenge(contest);
        }

        return null;
    }

    /// <summary>Trophies of three seasons, some of which stand in the arena already, one under a cloth.</summary>
    public static INavigationArgs? Honor()
    {
        // Souvenirs of any kind in the engine mean that nothing is imported or built here.
        if (SouvenirEngine.GetInstance().GetListSouvenirs().Count == 0)
        {
            BasketballTeam team = SampleSeason.Coached;
            // The builds below pick trophies by their index in this list, so its order matters.
            // Indexes 1 and 6 are not used there, which leaves two trophies without a monument.
            List<Souvenir> trophies =
            [
                new(Souvenir.SouvenirType.ROY, team.ListPlayers[4].Id, 1),
                new(Souvenir.SouvenirType.CONFERENCE_TITLE, team.Id, 1),
                new(Souvenir.SouvenirType.DPOY, team.ListPlayers[1].Id, 2),
                new(Souvenir.SouvenirType.COTY, "", 2),
                new(Souvenir.SouvenirType.MVP, team.ListPlayers[0].Id, 2),
                new(Souvenir.SouvenirType.CUP, team.Id, 3),
                new(Souvenir.SouvenirType.POSITION_YEAR, team.ListPlayers[2].Id, 3),
            ];
            SouvenirEngine.GetInstance().ImportGameSave(trophies);
            // The money comes before the builds, which are asserted to succeed.
            Arena.AddMoney(40_000, false);
            Build(4, StadiumSouvenir.SouvenirSection.Outdoor, StadiumSouvenir.SouvenirMonumentType.Statue);
            Build(3, StadiumSouvenir.SouvenirSection.Outdoor, StadiumSouvenir.SouvenirMonumentType.Statue);
            Build(5, StadiumSouvenir.SouvenirSection.Outdoor, StadiumSouvenir.SouvenirMonumentType.Banner);
            Build(2, StadiumSouvenir.SouvenirSection.CenterField, StadiumSouvenir.SouvenirMonumentType.Plaque);
            // Sets the end of building to the earliest date for the monuments that exist so far.
            // The one built afterwards keeps the date that the builder gives it, so it must stay
            // below this line.
            Engine.StadiumContainer.GetListSouvenirs().ForEach(monument => monument.EndBuilding = DateTime.MinValue);
            Build(0, StadiumSouvenir.SouvenirSection.Outdoor, StadiumSouvenir.SouvenirMonumentType.Memorabilia);

            // Fails the test at once when a monument is refused, instead of showing an incomplete
            // hall.
            void Build(int trophy, StadiumSouvenir.SouvenirSection section, StadiumSouvenir.SouvenirMonumentType type) =>
                Assert.True(MonumentBuilder.Build(BasketballDataContainer.Instance.GetSeason()!, team, trophies[trophy], section, type));
        }

        return null;
    }

    public static INavigationArgs? LookAtStatue()
    {
        // Makes sure that there is a first monument to take the id from.
        Honor();
        return new SouvenirDetailsArgs(Engine.StadiumContainer.GetListSouvenirs()[0].Id);
    }

    public static INavigationArgs? ChooseTrophy()
    {
        Honor();
        return new SouvenirCreateArgs(StadiumSouvenir.SouvenirSection.CenterField);
    }
}
