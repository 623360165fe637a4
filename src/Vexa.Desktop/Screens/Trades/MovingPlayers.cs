/*
 * Lays out portraits from left to right and stands them on the panel's bottom edge. A new list of
 * people is turned into one plan panel per person, drawn in unscaled units; measuring then applies
 * the scale for compact looks, and arranging spaces the results. Both passes use the same step,
 * which shrinks when the width is too small.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>People side by side on a shelf, each with his luggage. Where many have come, they move closer.</summary>
public sealed class MovingPlayers : Panel
{
    public static readonly StyledProperty<IReadOnlyList<MovingPlayer>?> PeopleProperty = AvaloniaProperty.Register<MovingPlayers, IReadOnlyList<MovingPlayer>?>(nameof(People));

    private const double Portrait = 118;
    private const double Beside = 84;
    private const double LuggageX = 94;
    private const double LuggageWidth = 79;

    /// <summary>On the luggage, in its own units.</summary>
    private static readonly Rect OldClub = new(40, 38, 40, 40);

    public IReadOnlyList<MovingPlayer>? People
    {
        get => GetValue(PeopleProperty);
        set => SetValue(PeopleProperty, value);
    }

    private double Scale => Look.GetIsCompact(this) ? 0.8 : 1;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // Reacts to a new list, not to changes within the one already set.
        if (change.Property == PeopleProperty)
        {
            Children.Clear();
            Children.AddRange((People ?? []).Select(Draw));
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Control person in Children)
        {
            // The cast holds because the children come from Draw; another kind of child would fail
            // here.
            person.Measure(((PlanPanel)person).Plan * Scale);
        }

        double last = Children.Count == 0 ? 0 : Children[^1].DesiredSize.Width;
        // Asks for no height: people are placed up from the bottom edge and may rise above the
        // panel's own area.
        return new Size(Math.Min(availableSize.Width, Math.Max(0, Children.Count - 1) * GetStep() + last), 0);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double last = Children.Count == 0 ? 0 : Children[^1].DesiredSize.Width;
        // Five people without luggage want 4 * 84 + 118 = 454 at full scale. In a width of 400 the
        // step falls from 84 to (400 - 118) / 4 = 70.5, so the last still ends at the edge. Max
        // avoids dividing by 0 for a single person.
        double step = Math.Min(GetStep(), (finalSize.Width - last) / Math.Max(1, Children.Count - 1));
        foreach ((int index, Control person) in Children.Index())
        {
            person.Arrange(new Rect(new Point(index * step, finalSize.Height - person.DesiredSize.Height), person.DesiredSize));
        }

        return finalSize;
    }

    private static PlanPanel Draw(MovingPlayer person)
    {
        double height = Portrait * person.Portrait.Frame.Height / person.Portrait.Frame.Width;
        PlanPanel place = new() { Plan = new Size(person.Luggage is null ? Portrait : LuggageX + LuggageWidth, height) };
        place.Add(new PictureView { Source = person.Portrait }, new Rect(0, 0, Portrait, height));
        if (person.Luggage is { } luggage)
        {
            // Turns the luggage picture's units into plan units. The emblem uses the same factor,
            // so it keeps its spot on the luggage.
            double unit = LuggageWidth / luggage.Frame.Width;
            Rect where = new(LuggageX, height - luggage.Frame.Height * unit, LuggageWidth, luggage.Frame.Height * unit);
            place.Add(new PictureView { Source = luggage }, where);
            place.Add(new PictureView { Source = person.OldClub }, new Rect(where.Position + OldClub.Position * unit, OldClub.Size * unit));
        }

        return place;
    }

    /// <summary>
    /// One person with luggage widens the step for all, from 84 to 178 before scaling.
    /// </summary>
    private double GetStep() => (People?.Any(person => person.Luggage is not null) == true ? LuggageX + Beside : Beside) * Scale;
}
