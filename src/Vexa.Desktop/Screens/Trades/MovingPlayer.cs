using Avalonia.Media;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Somebody who has left or come, in the jersey of his new club.</summary>
/// <param name="Portrait">Without a ground.</param>
/// <param name="Luggage">What he brought along; nothing for who leaves.</param>
/// <param name="OldClub">The emblem on it.</param>
public sealed record MovingPlayer(Picture Portrait, Picture? Luggage = null, Picture? OldClub = null)
{
    private static readonly Color Leather = Color.FromRgb(0x6E, 0x50, 0x36);
    private static readonly Color Cloth = Color.FromRgb(0x4B, 0x55, 0x63);

    public static MovingPlayer Leaving(BasketballPlayer player, BasketballTeam? newClub) => new(Stand(player, newClub));

    public static MovingPlayer ComingFrom(BasketballTeam oldClub, BasketballPlayer player, BasketballTeam club) =>
        new(Stand(player, club), ScenePicture.Of("rung.case", oldClub), TeamUiUtils.GetTeamLogo(oldClub));

    /// <summary>From school, or from wherever free agents wait.</summary>
    public static MovingPlayer Joining(BasketballPlayer player, BasketballTeam club, bool isDrafted) =>
        new(Stand(player, club), new ScenePicture("rung.case", isDrafted ? Leather : Cloth, Tones.Steel));

    private static Picture Stand(BasketballPlayer player, BasketballTeam? club) =>
        TeamUiUtils.GetPortrait(player, club, hasGround: false) is PortraitPicture drawn ? new StandingPicture(drawn, 0) : TeamUiUtils.GetPortrait(player, club);
}
