/*
 * Chooses pictures and colours for souvenirs and for the monuments made from them. DrawTrophy
 * turns a souvenir's type into its trophy, and Draw puts a monument together from a likeness, an
 * exhibit, the trophy's colour and two of the team's. Where Draw finds no person to portray, as
 * when DrawChef sees that the present chef is not the one on the label, it falls back on
 * DrawTrophy. Nothing is kept between calls: the stadium's data is asked for anew through
 * StadiumEngine.
 */
using Avalonia.Media;
using SouvenirType = Vexa.Game.LifeSim.Souvenir.SouvenirType;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Finds the pictures of trophies and of what is built from them.</summary>
internal static class MonumentArt
{
    private const string LeagueTrophy = "trophy_league";
    private const string ConferenceTrophy = "trophy_conference";

    public static Color GetColor(SouvenirType type) =>
        TeamUiUtils.ParseColor(StadiumEngine.GetInstance().StadiumData.GetSouvenirMetadataByType(type)?.Color);

    /// <summary>
    /// A type without a line of its own, such as COTY, gets the award trophy.
    /// </summary>
    public static Picture DrawTrophy(SouvenirType type) => type switch
    {
        SouvenirType.CUP => new TrophyPicture(LeagueTrophy),
        SouvenirType.CONFERENCE_TITLE => new TrophyPicture(ConferenceTrophy),
        SouvenirType.CHEF_CONTEST => new ScenePicture("show.toque", Tones.Paper, Tones.Paper),
        SouvenirType.RANDOM_EVENT => ScenePicture.Of("item.crate", CoachedTeam.Find()),
        _ => new TrophyPicture("trophy_award"),
    };

    /// <param name="season">The running season.</param>
    /// <param name="team">The coach's.</param>
    /// <param name="trophy">What the monument is built from.</param>
    /// <param name="label">The trophy's label.</param>
    /// <param name="type">What it is built as.</param>
    public static MonumentPicture Draw(BasketballSeason season, BasketballTeam team, SouvenirType trophy, string label, StadiumSouvenir.SouvenirMonumentType type)
    {
        // The label is looked up for every trophy, but the player counts only for types that the
        // switch below doesn't name, since its arms are tried from the top. If he isn't found, the
        // trophy stands in for his portrait and the jersey has no number of his.
        BasketballPlayer? player = MonumentBuilder.FindPlayer(season, label);
        Picture logo = TeamUiUtils.GetTeamLogo(team);
        (Picture likeness, Picture exhibit) = trophy switch
        {
            SouvenirType.CUP or SouvenirType.CONFERENCE_TITLE => (type == StadiumSouvenir.SouvenirMonumentType.Statue ? DrawTrophy(trophy) : logo, DrawTrophy(trophy)),
            SouvenirType.COTY => (TeamUiUtils.GetPortrait(Person.CoachOf(team), team, hasGround: false), ScenePicture.Of("item.playbook", team)),
            SouvenirType.CHEF_CONTEST => (DrawChef(team, label) ?? DrawTrophy(trophy), DrawTrophy(trophy)),
            SouvenirType.RANDOM_EVENT => (logo, DrawTrophy(trophy)),
            _ when player is not null => (TeamUiUtils.GetPortrait(player, team, hasGround: false), TeamUiUtils.GetJersey(team, player.JerseyNumber)),
            _ => (DrawTrophy(trophy), TeamUiUtils.GetJersey(team)),
        };
        (Color first, Color second) = (TeamUiUtils.GetTeamColor(team), TeamUiUtils.GetDesign(team).Second);
        // The suit goes with COTY alone, the one type whose likeness is the coach's portrait.
        return new MonumentPicture(type, likeness, exhibit, GetColor(trophy), first, second) { IsInSuit = trophy == SouvenirType.COTY };
    }

    /// <summary>The winner's face, as long as he works here.</summary>
    private static ChefPicture? DrawChef(BasketballTeam team, string name) =>
        StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(team.Id)?.Chef is { } chef && chef.GetCompleteName() == name
            ? new ChefPicture((PortraitPicture)TeamUiUtils.GetPortrait(Person.Of(chef, Role.Chef), team, hasGround: false), null)
            : null;
}
