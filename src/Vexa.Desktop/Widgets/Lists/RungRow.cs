namespace Vexa.Desktop.Widgets;

/// <summary>A team's place in a <see cref="RungTable"/>, in larger letters than in a list.</summary>
public sealed record RungRow(StandingsRow Team) : ListRow<RungCell>
{
    public override bool CanBeOpened => false;
}
