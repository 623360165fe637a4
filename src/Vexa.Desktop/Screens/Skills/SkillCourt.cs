/*
 * Draws a skill tree as badges on a court floor. Show asks the engine what is learnt and what
 * comes next, then rebuilds the cells and notes a size for each; the layout passes scale those
 * sizes and put the cells on the spots of the SkillPlay. Clicks leave through Chosen, and the
 * owner calls Show again with the new choice.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>Half a court with the badges of a tree on it. The next one is the largest, the one given up is faint.</summary>
public sealed class SkillCourt : Panel
{
    private const double LearntSize = 70;
    private const double NextSize = 92;
    private const double LockedSize = 58;
    private const double SmallShare = 0.8;
    /// <summary>
    /// Below this height the badges shrink to SmallShare: at 600, the next one measures 73.6
    /// instead of 92.
    /// </summary>
    private const double LeastHeight = 640;
    private const double GivenUpOpacity = 0.45;

    private readonly SkillFloor floor = new();
    private readonly Dictionary<EpicSkillCell, double> sizes = [];
    /// <summary>
    /// Null until the first Show. Arranging may rely on it, since there are no cells before that.
    /// </summary>
    private SkillPlay? play;

    public SkillCourt()
    {
        ClipToBounds = true;
        Children.Add(floor);
    }

    /// <summary>Somebody wants to know about a badge.</summary>
    public event Action<BasketballSkill>? Chosen;

    public void Show(BasketballPlayer player, SkillTree kind, BasketballSkill? chosen)
    {
        EpicEngine engine = EpicEngine.GetInstance();
        List<BasketballSkill> next = engine.GetNextSkills(player, kind);
        List<BasketballSkill> tree = engine.GetTree(player, kind);
        HashSet<string> learnt = [.. engine.GetListPlayerSkills(player)];
        // Players at odd positions see the play mirrored.
        play = new SkillPlay(tree, kind, isMirrored: player.Position % 2 == 1);
        floor.Show(play, [.. tree.Select(skill => learnt.Contains(skill.Id) || next.Contains(skill))]);
        // Child 0 is the floor, which stays and lies beneath the badges.
        Children.RemoveRange(1, Children.Count - 1);
        sizes.Clear();
        foreach (BasketballSkill skill in tree)
        {
            bool isLearnt = learnt.Contains(skill.Id);
            bool isNext = next.Contains(skill);
            // A badge is faint when the one that it excludes has been learnt.
            EpicSkillCell cell = new()
            {
                IsChosen = skill == chosen,
                Opacity = learnt.Contains(skill.ExcludesAnotherBadge) ? GivenUpOpacity : 1,
            };
            cell.SetSkill(skill, isLearnt || isNext);
            // Being next outweighs being learnt.
            sizes[cell] = isNext ? NextSize : isLearnt ? LearntSize : LockedSize;
            cell.Opened += () => Chosen?.Invoke(skill);
            Children.Add(cell);
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        floor.Measure(availableSize);
        double scale = availableSize.Height < LeastHeight ? SmallShare : 1;
        foreach ((EpicSkillCell cell, double size) in sizes)
        {
            cell.BadgeSize = scale * size;
            cell.Measure(Size.Infinity);
        }

        // The court asks for no room of its own and fills what its parent gives it.
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        floor.Arrange(new Rect(finalSize));
        // The index counts cells without the floor and so matches the badge's place in the tree,
        // because Show adds them in that order.
        foreach ((int badge, EpicSkillCell cell) in Children.OfType<EpicSkillCell>().Index())
        {
            Point spot = new(play!.GetSpot(badge).X * finalSize.Width, play.GetSpot(badge).Y * finalSize.Height);
            Size size = cell.DesiredSize;
            // Spots are shares of the court: 0.5 on a width of 800 is 400, and a cell 100 wide
            // starts at 350. Vertically the middle of the badge meets the spot, not the middle of
            // the cell.
            cell.Arrange(new Rect(new Point(spot.X - size.Width / 2, spot.Y - cell.BadgeMiddle), size));
        }

        return finalSize;
    }
}
