/*
 * Stacks a FaceEditor and a JerseyEditor, both opened for the first team of a season that must
 * already be loaded.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The face and the jersey editor, with what they start with.</summary>
public sealed class Editors : UserControl
{
    public Editors()
    {
        SportsTeam team = BasketballDataContainer.Instance.GetSeason()!.ListTeams[0];
        FaceEditor face = new() { Height = 480 };
        // A person made up here keeps the season's players out of the editor.
        face.Edit(new Person("sample", false, 24, Role.Player), team);
        JerseyEditor jersey = new();
        jersey.Edit(team);
        Content = new StackPanel { Margin = new Thickness(20), Spacing = 40, Children = { face, jersey } };
    }
}
