/*
 * Starts as an empty niche that can't be clicked and becomes a named button once SetArtefact fills
 * it. ShowRarity is static because ArtefactDialog styles its own label with it.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A niche in the museum's wall: free, or with something that an expedition has brought home.</summary>
public sealed partial class ExpeditionArtefactCell : GameControl
{
    public ExpeditionArtefactCell()
    {
        InitializeComponent();
        CellButton.IsEnabled = false;
        // A value set here outranks styles, so a style that fades disabled buttons leaves the
        // empty niche at full strength.
        CellButton.Opacity = 1;
        CellButton.Click += (_, _) => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <summary>The colour and the word of a rarity.</summary>
    public static void ShowRarity(TextBlock label, ExpeditionArtefact.ArtefactRarity rarity)
    {
        // The rarity's number picks both the word and the colour: 2 reads the third word and the
        // resource "rarity-2".
        label.Text = TranslationService.Instance.GetStringsArray("skill_rarities")[(int)rarity];
        label[!TextBlock.ForegroundProperty] = new DynamicResourceExtension($"rarity-{(int)rarity}");
    }

    public void SetArtefact(ExpeditionArtefact artefact)
    {
        Niche.Scene = "museum.niche";
        Thing.Scene = artefact.Picture;
        NameLabel.Text = artefact.Name;
        ShowRarity(RarityLabel, artefact.Rarity);
        CellButton.IsEnabled = true;
        // Takes the word from RarityLabel, so ShowRarity must have run before.
        AutomationProperties.SetName(CellButton, $"{artefact.Name}, {RarityLabel.Text}");
        AutomationProperties.SetHelpText(CellButton, artefact.Description);
    }

    public void MarkAsExposed(bool isExposed) => ExposedMark.IsVisible = isExposed;
}
