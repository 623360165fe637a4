using Avalonia;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>The class on the stage: the newest pick in front in the jersey of his club, the others beside him as far as there is room.</summary>
public sealed class DraftClassPhoto : FillingPanel
{
    private const double StageHeight = 352;
    private const double FirstLeft = 398;
    private const double FirstSize = 288;
    private const double RowLeft = 660;
    private const double RowSize = 190;
    private const double RowStep = 88;
    private const int MostInRow = 12;
    private static readonly string[] Mouths = ["laugh", "smile", "grin", "calm"];

    private readonly PictureView emblem = new() { Opacity = 0.16 };

    /// <summary>The newest first.</summary>
    private readonly List<PictureView> people = [];
    private int count;
    private bool isFrontFree;

    public DraftClassPhoto() => Children.Add(emblem);

    /// <summary>Somebody without a ground, dressed for a club, or for his university.</summary>
    internal static PictureView Show(BasketballPlayer player, SportsTeam? team, string mouth) =>
        new() { Source = Faces.Turn(TeamUiUtils.GetPortrait(player, team, hasGround: false), 0, mouth) };

    /// <summary>Before the first pick some of each position wait there, dressed for their universities.</summary>
    public void Gather(IReadOnlyList<BasketballPlayer> prospects, SportsTeam team)
    {
        int step = Math.Max(1, prospects.Count / MostInRow);
        foreach (BasketballPlayer player in prospects.Where((_, index) => index % step == 0).Take(MostInRow))
        {
            PictureView person = Show(player, null, Mouths[0]);
            person.Source = StepBack(person.Source, people.Count);
            person.Tag = player.Id;
            people.Add(person);
        }

        Children.AddRange(people);
        isFrontFree = true;
        MakeRoom(team);
    }

    /// <summary>The newest steps back to the others: under the club's emblem there is room for whom it will pick.</summary>
    public void MakeRoom(SportsTeam team)
    {
        emblem.Source = TeamUiUtils.GetTeamLogo(team);
        if (!isFrontFree && people.Count > 0)
        {
            people[0].Source = StepBack(people[0].Source, count);
        }

        isFrontFree = true;
        InvalidateArrange();
    }

    public void Join(BasketballPlayer player, SportsTeam team)
    {
        MakeRoom(team);
        isFrontFree = false;
        count++;
        if (people.Find(waiting => player.Id.Equals(waiting.Tag)) is { } called)
        {
            people.Remove(called);
            Children.Remove(called);
        }

        PictureView person = Show(player, team, "laugh");
        people.Insert(0, person);
        Children.Add(person);
        if (people.Count > MostInRow)
        {
            Children.Remove(people[^1]);
            people.RemoveAt(people.Count - 1);
        }

        InvalidateArrange();
    }

    /// <summary>From there he looks at whoever stands in front.</summary>
    private static Picture? StepBack(Picture? person, int index) => Faces.Turn(person, -0.6, Mouths[index % Mouths.Length]);

    protected override Size ArrangeOverride(Size finalSize)
    {
        double scale = finalSize.Height / StageHeight;
        emblem.Arrange(new Rect(FirstLeft, 34 * scale, 290 * scale, 290 * scale));
        foreach ((int age, PictureView person) in people.Index())
        {
            int index = isFrontFree ? age + 1 : age;
            double size = (index == 0 ? FirstSize : RowSize) * scale;
            double left = index == 0 ? FirstLeft : RowLeft - (FirstSize - FirstSize * scale) + (index - 1) * RowStep * (scale + 1) / 2;
            // Two rows, one a head higher than the other.
            double top = finalSize.Height - size + (index > 0 && index % 2 == 0 ? 0 : 14 * scale);
            person.IsVisible = left < finalSize.Width;
            person.Arrange(new Rect(left, top, size, size));
        }

        return finalSize;
    }
}
