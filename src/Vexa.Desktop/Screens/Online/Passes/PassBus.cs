/*
 * Draws a battle pass as a long bus on a canvas, one section for each step. Show empties the
 * canvas and builds it anew from both passes, the experience and the last steps taken. Later
 * children lie over earlier ones, so the body comes first, then the belt, and the windows and
 * numbers last. A click in a window goes out through RewardWanted; nothing changes here until Show
 * is called again.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A pass as a double-decker: a window for each reward, the premium ones above. The belt between them fills with experience.</summary>
public sealed class PassBus : Canvas
{
    // Units of the drawing.
    public const double SectionWidth = 150;

    /// <summary>
    /// The belt and the panes are measured down from Top: an upper window reaches from 34 to 194,
    /// the belt from 222 to 244, a lower window from 266 to 426.
    /// </summary>
    private const double Top = 128;
    private const double Rear = 24;
    private const double FirstSection = 154;
    private const double BusHeight = 482;
    private const double BeltTop = 222;
    private const double UpperPane = 34;
    private const double LowerPane = 266;
    private const double WheelStep = 740;

    /// <summary>The player takes what stands in a window; true for one of the upper deck.</summary>
    public event Action<BattlePassStep, bool>? RewardWanted;

    /// <summary>Where a section begins.</summary>
    public static double GetStart(int section) => FirstSection + section * SectionWidth;

    /// <summary>
    /// Both lists are read with the index of the free one, so the premium pass needs at least as
    /// many steps, in the same order.
    /// </summary>
    public void Show(BattlePass free, BattlePass premium, int xp, BattlePassProgression.ClaimedSteps taken)
    {
        Children.Clear();
        int count = free.ListSteps.Count;
        // Three steps give 154 + 4 × 150 + 24 = 778: the front takes one more section, and the gap
        // at the rear is repeated ahead of it.
        Width = FirstSection + (count + 1) * SectionWidth + Rear;
        Put(new SceneView { Scene = "pass.rear", Width = 131, Height = BusHeight }, Rear, Top);
        PutPassenger();
        for (int i = 0; i < count; i++)
        {
            // One unit wider than a section, so that neighbours overlap and leave no seam.
            Put(new SceneView { Scene = "pass.section", Width = SectionWidth + 1, Height = BusHeight }, GetStart(i), Top);
        }

        Put(new SceneView { Scene = "pass.front", Width = SectionWidth, Height = BusHeight }, GetStart(count), Top);
        for (double x = 240; x < GetStart(count); x += WheelStep)
        {
            Put(new SceneView { Scene = "pass.wheel", Width = 120, Height = 104 }, x, Top + 434);
        }

        PutBelt(free.ListSteps, xp);
        for (int i = 0; i < count; i++)
        {
            double middle = GetStart(i) + SectionWidth / 2;
            PutReward(premium.ListSteps[i], isPremium: true, taken.Premium, xp, middle, UpperPane);
            PutReward(free.ListSteps[i], isPremium: false, taken.Free, xp, middle, LowerPane);
            Put(CreateNumber(i + 1, xp >= free.ListSteps[i].XpNeeded), middle - 19, Top + BeltTop - 8);
        }
    }

    private void PutReward(BattlePassStep step, bool isPremium, int lastTaken, int xp, double middle, double pane)
    {
        bool isReached = xp >= step.XpNeeded;
        string? whyNot = PassOffice.CanTake(step) ? null : TranslationService.Instance.GetString("pass_other_career");
        // Rewards are taken in the order of their Ids: with 4 taken last, 5 gets the button once
        // it is reached, while 6 may be lit but has to wait.
        PassWindow window = new(step, isReached, step.Id <= lastTaken, isReached && step.Id == lastTaken + 1, whyNot, isPremium ? "TakeUpstairs" : "TakeDownstairs", () => RewardWanted?.Invoke(step, isPremium));
        Put(window, middle - PassWindow.PaneWidth / 2, Top + pane);
    }

    /// <summary>The coach stands on the platform, where one gets on.</summary>
    private void PutPassenger()
    {
        if (CoachedTeam.Find() is not { } team)
        {
            return;
        }

        Portrait coach = new() { Width = 150, Height = 150, Person = Person.CoachOf(team) };
        Border platform = new() { Width = 106, Height = 164, ClipToBounds = true, Child = new Canvas { Children = { coach } } };
        SetLeft(coach, -22);
        SetTop(coach, 16);
        Put(platform, Rear + 2, Top + LowerPane);
    }

    /// <summary>
    /// The belt ends between the middles of two sections, in proportion to the experience. With
    /// steps at 100 and 300 and 150 experience, it passes the first middle at 229 and ends at 229 +
    /// 150 × 50 / 200 = 266.5. The list needs at least one step, as the last one is read below.
    /// </summary>
    private void PutBelt(List<BattlePassStep> steps, int xp)
    {
        double end = Rear;
        int before = 0;
        for (int i = 0; i < steps.Count; i++)
        {
            double middle = GetStart(i) + SectionWidth / 2, previous = i == 0 ? Rear : middle - SectionWidth;
            if (xp < steps[i].XpNeeded)
            {
                end = previous + (middle - previous) * (xp - before) / (steps[i].XpNeeded - before);
                break;
            }

            (before, end) = (steps[i].XpNeeded, middle);
        }

        // With the last step reached, the belt runs on past its middle up to the front.
        if (xp >= steps[^1].XpNeeded)
        {
            end = GetStart(steps.Count);
        }

        Put(new Border { Width = Math.Max(0, end - Rear), Height = 22, Background = Brush.Parse("#F2A93B"), BorderBrush = Brush.Parse("#FFD98A"), BorderThickness = new Thickness(0, 5, 0, 0) }, Rear, Top + BeltTop);
    }

    private static Border CreateNumber(int number, bool isReached) => new()
    {
        Width = 38,
        Height = 38,
        CornerRadius = new CornerRadius(19),
        Background = Brush.Parse(isReached ? "#12161C" : "#8C8078"),
        Child = new TextBlock
        {
            Text = Figures.Whole(number),
            FontSize = 17,
            FontWeight = Weights.Heavy,
            Foreground = Brushes.White,
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        },
    };

    private void Put(Control thing, double x, double y)
    {
        SetLeft(thing, x);
        SetTop(thing, y);
        Children.Add(thing);
    }
}
