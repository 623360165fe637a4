using Avalonia.Controls;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Match;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>What may stand over a screen, one at a time.</summary>
public static class Overlays
{
    /// <summary>Each shows itself and answers how it goes away.</summary>
    public static readonly Dictionary<string, Func<Action>> All = new()
    {
        ["Dialog"] = () =>
        {
            ConfirmPopup popup = new("Release Bastian Mohr?", "His $4.1M stays on the payroll until the season ends.", "Keep", "Release", true);
            _ = popup.Show();
            return popup.Hide;
        },
        ["Picker"] = () =>
        {
            GenericStringPickerPopup popup = new();
            _ = popup.Show("Favorite position", ["Point guard", "Shooting guard", "Small forward", "Power forward", "Center"], 2);
            return popup.OnNothingSelected;
        },
        ["Sheet"] = () =>
        {
            GameBottomSheet sheet = new() { Title = "Timeout", Content = new Button { Content = "Back to the game", Classes = { "primary" }, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch } };
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["Timeout"] = () =>
        {
            BasketballGame game = OpenMatch();
            TimeoutSheet sheet = new(game, game.HomeTeam, DataContainer.Instance.GetGlobalPlayerProfile());
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["DecisionOnCourt"] = () =>
        {
            BasketballGame game = OpenMatch();
            TimeshiftCourtPopup popup = new();
            _ = popup.Show(game.OffenseTeam, game);
            return popup.Hide;
        },
        ["Decision"] = () =>
        {
            BasketballGame game = OpenMatch();
            TimeshiftPopup popup = new();
            _ = popup.Show(game.OffenseTeam, game, new OnCourtPersonaEngine().GetGameSituation(game, game.OffenseTeam, false)!);
            return popup.Hide;
        },
        ["Tour"] = () =>
        {
            DataContainer.Instance.GetGlobalPlayerProfile().StartTutorial();
            TutorialView.Instance.InitIfNeeded(BasketballDataContainer.Instance.GetSeason()!.ListTeams[0], "NextGameScreen");
            return TutorialView.Instance.Hide;
        },
        ["Toast"] = () =>
        {
            ToastService.Instance.Toast("Trade accepted");
            ToastService.Instance.ToastPost(new TextBlock { Text = "Row C since 1987. If we lose to Portland again I am selling the seats.", Classes = { "body" } });
            return () => { };
        },
        ["Portraits"] = () =>
        {
            NpcAvatarPicker popup = new();
            _ = popup.Show();
            return popup.OnNothingSelected;
        },
        ["Logos"] = () =>
        {
            TeamLogoPicker popup = new();
            popup.Show(new NobodyListens(), true, 500);
            return popup.Hide;
        },
        ["LogoUnlock"] = () =>
        {
            TeamLogoPicker popup = new();
            popup.ShowUnlockPopup(DataContainer.Instance.GetTeamData().listTeamNames.First(team => team.isLocked));
            return popup.Hide;
        },
        ["Arena"] = () =>
        {
            ArenaLayer.Instance.Arena = new Border { Background = Avalonia.Media.Brushes.SaddleBrown };
            ScreenManager.Instance.CurrentScreen!.ShowsArena = true;
            ScreenManager.Instance.LoadScreen("Sample", true);
            ScreenManager.Instance.GoBack(true);
            return () => ArenaLayer.Instance.Arena = null;
        },
        ["Menu"] = () =>
        {
            Button more = ScreenManager.Instance.GetVisualDescendants().OfType<Button>().First(button => button.Name == "PART_More" && button.IsEffectivelyVisible);
            more.Flyout!.ShowAt(more);
            return more.Flyout.Hide;
        },
        ["DropDown"] = () =>
        {
            ComboBox box = ScreenManager.Instance.GetVisualDescendants().OfType<ComboBox>().First(candidate => candidate.IsEffectivelyVisible);
            box.IsDropDownOpen = true;
            return () => box.IsDropDownOpen = false;
        },
        ["DevMenu"] = () =>
        {
            DevMenuPopup popup = new();
            popup.Show();
            return popup.Hide;
        },
    };

    private sealed class NobodyListens : ITeamLogoPickerListener
    {
        public void onLogoClick(string logo)
        {
        }
    }

    private static BasketballGame OpenMatch()
    {
        BasketballGame game = TodaysMatch.Open(BasketballDataContainer.Instance.GetSeason()!)!;
        for (int step = 0; step < 100; step++)
        {
            game.PlayNextAction(null);
        }

        return game;
    }
}
