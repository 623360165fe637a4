using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Material.Icons;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Shows the current step of the tour over the screens, with a ring around the control that it speaks of. The tour goes on where it
/// stopped, in whatever career.
/// </summary>
public sealed partial class TutorialView : GameControl
{
    /// <summary>From the best to what still fits between two texts.</summary>
    private static readonly double[] Widths = [352, 280, 480, 680];

    private Control? pointedAt;
    private SportsPlayer? contextPlayer;

    /// <summary>As it was when the bubble took its place.</summary>
    private FreePlace? page;

    public TutorialView()
    {
        InitializeComponent();
        ScreenManager.Instance.SizeChanged += (_, _) => MakeWay();
        _ = new PageWatch(this, LookAround);
    }

    public static TutorialView Instance => GameWorld.Current.Single<TutorialView>();

    private static TutorialSteps Tutorial => GameAssets.Get<TutorialSteps>();

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    /// <summary>The player whom the next messages name.</summary>
    public void SetContextPlayer(SportsPlayer player) => contextPlayer = player;

    /// <summary>
    /// Shows the current step when it belongs on this screen; a step that waited for this screen is done first. While a game waits to be
    /// finished, the tour does, too: most of what it asks for can't be done.
    /// </summary>
    public void InitIfNeeded(SportsTeam team, string screenName)
    {
        PointAt(null);
        if (!Profile.IsTutorialInProgress() || AbstractPlayerScreen.HasGameInProgress())
        {
            HideIfNeeded();
            return;
        }

        TutorialStep? step = Tutorial.GetCurrentStep(Profile);
        if (step?.IsEndedByScreen(screenName) == true)
        {
            Complete(step);
            step = Tutorial.GetCurrentStep(Profile);
        }

        if (step is not null && Profile.IsTutorialInProgress() && step.ListScreens.Contains(screenName))
        {
            Show(step, team, screenName);
        }
        else
        {
            HideIfNeeded();
        }
    }

    /// <summary>The coach did something on the screen; when the current step waited for it, the next one follows.</summary>
    public void OnTutorialConditionComplete(SportsTeam team, string screenName, TutorialStep.ConditionType conditionType)
    {
        if (Profile.IsTutorialInProgress() && Tutorial.GetCurrentStep(Profile) is { } step && step.Condition == conditionType)
        {
            Complete(step);
            InitIfNeeded(team, screenName);
        }
    }

    public void Hide()
    {
        PointAt(null);
        IsVisible = false;
    }

    public void HideIfNeeded()
    {
        if (IsVisible)
        {
            Hide();
        }
    }

    public static void FinishTutorial(GlobalPlayerProfile profile)
    {
        if (!profile.HasFinishedTutorial)
        {
            profile.FinishTutorial();
            Analytics.OnTutorialCompleted();
        }
    }

    private static void Complete(TutorialStep step)
    {
        Analytics.OnTutorialStepFinished(step.Id);
        Profile.CompleteTutorialStep();
        if (step.IsEndOfTutorial)
        {
            FinishTutorial(Profile);
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
    }

    private void Show(TutorialStep step, SportsTeam team, string screenName)
    {
        string text = Career.Texts.ReplaceAllProceduralText(GetString(step.OtherTexts.GetValueOrDefault(screenName, step.Text)), '|');
        TutorialText.Text = text
            .Replace("COACH", CoachNames.GetFamilyName(team.CoachName), StringComparison.Ordinal)
            .Replace("PLAYER", contextPlayer?.Name ?? GetString("tutorial_your_player"), StringComparison.Ordinal);
        TutorialIcon.Kind = Enum.Parse<MaterialIconKind>(step.Icon ?? Tutorial.DefaultIcon);
        IsVisible = true;
        _ = AnimationUtils.FadeIn(this);
        if (step.IsSaidOnce)
        {
            Complete(step);
        }
        else if (step.IsEndOfTutorial)
        {
            FinishTutorial(Profile);
            DataContainer.Instance.SaveGlobalPlayerProfile();
        }

        // The screen has no controls to point at before it has been laid out.
        Dispatcher.UIThread.Post(
            () =>
            {
                PointAt(Find(step.Pointer));
                MakeWay();
            },
            DispatcherPriority.Loaded);
    }

    private static Control? Find(string? name) => string.IsNullOrEmpty(name)
        ? null
        : TopLevel.GetTopLevel(ScreenManager.Instance)?.GetVisualDescendants().OfType<Control>()
            .FirstOrDefault(control => control.Name == name && control.IsEffectivelyVisible);

    private void PointAt(Control? control)
    {
        if (pointedAt is not null)
        {
            AdornerLayer.SetAdorner(pointedAt, null);
        }

        pointedAt = control;
        if (control is not null)
        {
            Border ring = new() { Classes = { "tutorial-ring" } };
            ring.Classes.Set("inside", control is SideBarItem);
            AdornerLayer.SetAdorner(control, ring);
        }
    }

    private void MakeWay()
    {
        if (IsVisible && Look() is { } now)
        {
            page = now;
            _ = Take(Widths.MinBy(Take));

            int Take(double width)
            {
                Width = width;
                return now.Take();
            }
        }
    }

    /// <summary>Some texts come a moment after their page. On a full one there is no better place, however often it is looked for.</summary>
    private void LookAround()
    {
        if (Look() is { } now && !now.IsLike(page) && !now.IsFree())
        {
            MakeWay();
        }
    }

    private FreePlace? Look() => TopLevel.GetTopLevel(this) is { } window ? FreePlace.Look(this, window, pointedAt) : null;

    private void OnCloseClick(object? sender, RoutedEventArgs e) => Hide();
}
