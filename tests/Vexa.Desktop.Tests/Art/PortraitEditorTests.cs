/*
 * Checks that a face put together in the editor is kept for its player, and that unusable saved
 * faces are ignored. The screen tests open AvatarCreatorScreen, press KeepButton and then read the
 * result back through Avatar or DataContainer, not from the screen.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

public sealed class PortraitEditorTests
{
    [AvaloniaFact]
    public async Task A_player_keeps_the_face_that_was_put_together_and_goes_on_ageing_with_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<AvatarCreatorScreen>();
        BasketballPlayer player = BasketballDataContainer.Instance.GetSeason()!.GetPlayerById(((AvatarEditorArgs)SampleArgs.For(typeof(AvatarCreatorScreen))!).PlayerId)!;
        FaceEditor editor = ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<FaceEditor>().Single();
        ListBox variants = editor.FindControl<ListBox>("Variants")!;
        // Picks a variant other than the selected one, so that the kept face really differs from
        // the start.
        variants.SelectedIndex = variants.SelectedIndex == 0 ? 1 : 0;

        await run.Press("KeepButton");

        Person shown = Avatar.Of(player);
        Assert.Equal(variants.SelectedIndex, Casting.GetFace(shown).Skin);
        // The kept face holds no age of its own: ten years later the same features are drawn with
        // the player's new age.
        player.Age += 10;
        Assert.Equal(player.Age, Casting.GetFace(Avatar.Of(player)).Age);
    }

    [AvaloniaFact]
    public async Task A_player_of_the_minor_team_can_sit_in_the_booth_too()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        BasketballPlayer player = team.ListPlayers[^1];
        // The player leaves the main roster before the editor opens, so the screen must also find
        // him in the minor team.
        Assert.Null(RosterMoves.SendToMinorTeam(team, player));

        ScreenManager.Instance.LoadScreen<AvatarCreatorScreen>(true, new AvatarEditorArgs(player.Id, player.IsFemale()));
        await run.Press("KeepButton");

        Assert.NotNull(DataContainer.Instance.GetPlayerAvatar(player.Id));
    }

    /// <summary>
    /// The first text breaks off in the middle of its JSON. The second can be parsed, but names a
    /// head that doesn't exist, a null nose and empty parts.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("face/{")]
    [InlineData("face/{\"Head\":\"../../x\",\"Nose\":null,\"Eyes\":\"\",\"EyeColor\":\"\",\"Brows\":\"\",\"Mouth\":\"\",\"Hair\":\"\",\"HairColor\":\"\"}")]
    public void A_face_that_nobody_has_drawn_gives_way_to_the_players_own(string text)
    {
        using DesktopWorld world = new();

        // No face means that the player's own is drawn instead of the saved one.
        Assert.Null(Avatar.Of(text, "player", false, 25).Face);
    }
}
