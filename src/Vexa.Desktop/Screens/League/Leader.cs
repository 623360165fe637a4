using Avalonia.Media;

namespace Vexa.Desktop.Screens.League;

/// <summary>Who is carved into the mountain.</summary>
/// <param name="Id">Of the player or team.</param>
/// <param name="Model">What the masons work from.</param>
/// <param name="Figure">What he leads with.</param>
internal sealed record Leader(string Id, Picture Model, string Figure, string Name, string Team)
{
    private const int StoneSkin = 6;
    private static readonly Color Cloth = Color.FromRgb(0x82, 0x82, 0x82);

    public bool IsEmblem { get; private init; }

    /// <param name="player">The player.</param>
    /// <param name="team">His team.</param>
    /// <param name="figure">What he leads with.</param>
    /// <param name="side">Where he looks: -1 to the left, 1 to the right.</param>
    public static Leader Of(BasketballPlayer player, BasketballTeam? team, string figure, int side)
    {
        PortraitPicture portrait = TeamUiUtils.GetPortrait(Avatar.Of(player) with { Mood = Mood.Good }, Cloth, Cloth, hasGround: false);
        Face face = portrait.Face with { Skin = StoneSkin, HairColor = "brown", Turn = side * 0.8, Tilt = 0, Nod = 0, HasHeadband = false };
        return new Leader(player.Id, new StandingPicture(portrait with { Face = face }, 0), figure, player.Name, side == 0 ? $"{team}" : team?.City ?? "");
    }

    public static Leader Of(BasketballTeam team, string figure) =>
        new(team.Id, TeamUiUtils.GetTeamLogo(team), figure, team.Name, team.City) { IsEmblem = true };
}
