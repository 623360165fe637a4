/*
 * Shows the carried runes in their two niches and fills the pouch with a cell for each unlocked
 * rune. A click goes to Switch, which changes the player, saves him and then draws everything from
 * his new state, so no cell is updated in place. Without a franchise player the screen closes on
 * entry.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The two runes that the franchise player carries, in a vault below his arena, and those that wait in his pouch.</summary>
public sealed partial class MyPlayerRunesScreen : AbstractMyFranchisePlayerScreen
{
    public MyPlayerRunesScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_RUNES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (FranchisePlayer is { } own)
        {
            UpdateUi(own);
        }
        else
        {
            Finish(true);
        }
    }

    private void UpdateUi(MyFranchisePlayer own)
    {
        MyPlayerMetadata catalogue = GetMetadata();
        DisplayRune(catalogue.GetRuneById(own.CurrentConditionRune), ConditionNiche, ConditionRune, ConditionName, ConditionSummary, "my_player_runes_empty_condition");
        DisplayRune(catalogue.GetRuneById(own.CurrentEffectRune), EffectNiche, EffectRune, EffectName, EffectSummary, "my_player_runes_empty_effect");
        // The refill throws away the cell that was just clicked, so it is handed to
        // KeyboardPlace.Keep as a callback instead of being called directly.
        KeyboardPlace.Keep(Pouch, () => FillPouch(own, catalogue));
    }

    private void FillPouch(MyFranchisePlayer own, MyPlayerMetadata catalogue)
    {
        Pouch.Children.Clear();
        // The order is that of the catalogue, not of the player's list, and an unlocked id that
        // the catalogue lacks gets no cell. Carried runes stay in the pouch, dimmed, so they can
        // be clicked again.
        foreach (MyPlayerRuneMetadata rune in catalogue.ListRunesMetadatas.Where(rune => own.GetListUnlockedRunes().Contains(rune.Id)))
        {
            MyPlayerRuneCell cell = new(rune, isCarried: rune.Id == own.CurrentConditionRune || rune.Id == own.CurrentEffectRune);
            cell.Click += (_, _) => Switch(rune);
            Pouch.Children.Add(cell);
        }
    }

    private void DisplayRune(MyPlayerRuneMetadata? rune, SceneView niche, PictureView picture, TextBlock name, TextBlock summary, string emptyKey)
    {
        niche.Scene = rune is null ? "museum.free" : "museum.niche";
        picture.Source = rune is null ? null : SkillBadge.Of(rune, CoachTeam);
        name.Text = rune?.Name ?? GetString(emptyKey);
        summary.Text = rune?.GetDescription(TranslationService.Instance);
    }

    private void Switch(MyPlayerRuneMetadata rune)
    {
        if (FranchisePlayer is { } own)
        {
            own.SwitchRune(rune);
            // Comes after the switch, so that the player is saved with his new runes.
            MyPlayerEngine.GetInstance().SaveFranchisePlayer();
            UpdateUi(own);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
