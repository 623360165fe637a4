using Avalonia;
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Framework;

/// <summary>
/// A dialog: a title that asks the question, its content, and buttons that name the act, the safe one at the left. It stands over every
/// screen from <see cref="Show"/> to <see cref="Hide"/>.
/// </summary>
[TemplatePart("PART_Buttons", typeof(Panel))]
public class GamePopup : GameDialog
{
    public static readonly StyledProperty<double> DialogWidthProperty = AvaloniaProperty.Register<GamePopup, double>(nameof(DialogWidth), 480);

    public static readonly StyledProperty<Person?> PersonProperty = AvaloniaProperty.Register<GamePopup, Person?>(nameof(Person));

    /// <summary>420 to 560 for a question; more for what needs room.</summary>
    public double DialogWidth
    {
        get => GetValue(DialogWidthProperty);
        set => SetValue(DialogWidthProperty, value);
    }

    /// <summary>Whom it is about, or who says it. His face stands beside the question.</summary>
    public Person? Person
    {
        get => GetValue(PersonProperty);
        set => SetValue(PersonProperty, value);
    }

    /// <summary>Enter presses the one that is marked as default.</summary>
    public AvaloniaList<Control> Buttons { get; } = [];

    protected override Type StyleKeyOverride => typeof(GamePopup);

    public virtual void Show()
    {
        Appear();
        PlayClick();
    }

    public virtual void Hide()
    {
        if (IsOpen)
        {
            PlayClick();
            _ = Disappear();
        }
    }

    public override void OnBackPressed() => Hide();

    /// <summary>Adds a button after the others; without an act it closes the dialog. The main one is coloured, and Enter presses it.</summary>
    public Button AddButton(string text, Action? act = null, bool isMain = false)
    {
        Button button = new() { Content = text, IsDefault = isMain };
        button.Classes.Set("primary", isMain);
        button.Click += (_, _) => (act ?? Hide)();
        Buttons.Add(button);
        return button;
    }

    protected virtual bool IsSoundEnabled() => true;

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        if (e.NameScope.Find<Panel>("PART_Buttons") is { } row)
        {
            row.Children.AddRange(Buttons);
            row.IsVisible = Buttons.Count > 0;
        }
    }

    private void PlayClick()
    {
        if (IsSoundEnabled())
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        }
    }
}
