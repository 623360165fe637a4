using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.League;

/// <summary>What one player leads his team in. It stands beside him, or before him where many lead.</summary>
internal sealed class LeaderPlate : Button
{
    /// <summary>Up to so many have room for a plate beside them.</summary>
    private const int MostBeside = 4;

    /// <summary>Of the stand behind the floor: how high his portrait is, alone and with all that goes on behind the plate.</summary>
    private const double AloneSize = 0.665;

    private const double WholeSize = 0.9;

    /// <summary>In units of the portrait.</summary>
    private const double HiddenHeight = 140;

    /// <summary>Where he stands in his part of the stand, while the plate takes the rest.</summary>
    private const double BesideMiddle = 0.245;

    /// <summary>The plates end before the page does.</summary>
    private const double UsedWidth = 0.985;

    /// <param name="player">Whose plate it is.</param>
    /// <param name="leads">Each figure, and what it is the best in.</param>
    public LeaderPlate(BasketballPlayer player, IReadOnlyList<(string Figure, string Title)> leads)
    {
        Classes.Add("leader");
        string name = $"{player.Name} ({PlayerUiHelper.GetPlayerPositionAcronym(TranslationService.Instance, player)})";
        AutomationProperties.SetName(this, $"{name}: {string.Join(", ", leads.Select(lead => $"{lead.Title} {lead.Figure}"))}");
        StackPanel lines = new() { Spacing = 4, Children = { new NameText { Text = name, Classes = { "body", "strong" }, FontWeight = Avalonia.Media.FontWeight.Bold } } };
        lines.Children.AddRange(leads.Select(lead => MakeLine(lead.Figure, lead.Title)));
        Content = lines;
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>His portrait, cut off by the edge of the floor.</summary>
    public static PictureView Stand(BasketballPlayer player, BasketballTeam team, int index, int count)
    {
        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        Person person = Avatar.Of(player);
        PortraitPicture portrait = new(Casting.GetFace(person), Outfit.For(person, jersey.Base, jersey.Accent), null);
        bool isBeside = count <= MostBeside;
        PictureView view = new() { Source = isBeside ? portrait : new StandingPicture(portrait, HiddenHeight) };
        StagePanel.SetSize(view, isBeside ? AloneSize : WholeSize);
        StagePanel.SetPlace(view, (index + (isBeside ? BesideMiddle : 0.5)) / count * UsedWidth);
        return view;
    }

    /// <summary>The part of the stand that belongs to its player.</summary>
    public static Grid Place(LeaderPlate plate, int count)
    {
        Grid part = new() { ColumnDefinitions = new ColumnDefinitions(count <= MostBeside ? "44*,56*" : "6,*"), Children = { plate } };
        Grid.SetColumn(plate, 1);
        return part;
    }

    private static DockPanel MakeLine(string figure, string title)
    {
        TextBlock value = new() { Text = figure, Classes = { "title" }, FontSize = 19, LineHeight = 26, LetterSpacing = -0.4 };
        NameText words = new() { Text = title, Classes = { "caption", "strong" }, VerticalAlignment = VerticalAlignment.Center, TextAlignment = Avalonia.Media.TextAlignment.Right };
        return new DockPanel { HorizontalSpacing = 4, Children = { value, words } };
    }
}
