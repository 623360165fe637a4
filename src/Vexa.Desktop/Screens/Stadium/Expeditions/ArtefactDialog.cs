using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Something of the museum, seen from near: what it is, how it was found if that is news, and whether visitors get to see it.</summary>
public sealed class ArtefactDialog : GamePopup
{
    private const double PictureSide = 168;

    /// <param name="artefact">The thing.</param>
    /// <param name="discovery">How it was found; only those who have just come home tell it.</param>
    /// <param name="moved">Called when it was put on display or taken away.</param>
    public ArtefactDialog(ExpeditionArtefact artefact, string? discovery, Action moved)
    {
        DialogWidth = 560;
        Title = artefact.Name;
        TextBlock rarity = new() { Classes = { "strong" } };
        ExpeditionArtefactCell.ShowRarity(rarity, artefact.Rarity);
        StackPanel words = new()
        {
            Spacing = 10,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new StackPanel
                {
                    Children = { rarity, new TextBlock { Text = GetString("expeditions_artefact_value", artefact.GetMuseumValue()), Classes = { "caption" } } },
                },
            },
        };
        if (discovery is not null)
        {
            words.Children.Add(new LinkableText { Markup = discovery, FontSize = 16, LineHeight = 24 });
        }

        words.Children.Add(new TextBlock { Text = artefact.Description, Classes = { "body", "second" } });
        Grid content = PictureGround.Beside(words, new SceneView { Scene = artefact.Picture, Width = PictureSide, Height = PictureSide });
        content.Margin = new Avalonia.Thickness(0, 8, 0, 0);
        Content = content;

        bool isExposed = ExpeditionEngine.GetInstance().GetExpeditionCrew().ListExposedArtefactIds.Contains(artefact.Id);
        AddButton(GetString(isExposed ? "expeditions_artefacts_remove" : "expeditions_artefacts_expose"), () => Move(artefact.Id, moved), isMain: discovery is not null).Name = "MoveButton";
        AddButton(GetString(discovery is null ? "close" : "expeditions_artefacts_store"), isMain: discovery is null);
    }

    private void Move(string id, Action moved)
    {
        if (ExpeditionEngine.GetInstance().DisplayOrHideArtefact(id))
        {
            Hide();
            moved();
        }
        else
        {
            ToastWithTranslation("expeditions_artefacts_expose_error_size");
        }
    }
}
