using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>Shows a person: the picture that the user brought along, or the drawn face, dressed in a team's colours.</summary>
public class Portrait : PictureView
{
    public static readonly StyledProperty<Person?> PersonProperty = AvaloniaProperty.Register<Portrait, Person?>(nameof(Person));

    /// <summary>The team he belongs to; the coach's when none is given.</summary>
    public static readonly StyledProperty<SportsTeam?> TeamProperty = AvaloniaProperty.Register<Portrait, SportsTeam?>(nameof(Team));

    /// <summary>Without its ground the portrait stands on whatever lies behind it.</summary>
    public static readonly StyledProperty<bool> HasGroundProperty = AvaloniaProperty.Register<Portrait, bool>(nameof(HasGround), true);

    static Portrait() => CornerRadiusProperty.OverrideDefaultValue<Portrait>(new CornerRadius(6));

    public Person? Person
    {
        get => GetValue(PersonProperty);
        set => SetValue(PersonProperty, value);
    }

    public SportsTeam? Team
    {
        get => GetValue(TeamProperty);
        set => SetValue(TeamProperty, value);
    }

    public bool HasGround
    {
        get => GetValue(HasGroundProperty);
        set => SetValue(HasGroundProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PersonProperty || change.Property == TeamProperty || change.Property == HasGroundProperty)
        {
            Refresh();
        }
    }

    protected void Refresh()
    {
        if (Person is { } person)
        {
            Source = TeamUiUtils.GetPortrait(person, Team ?? CoachedTeam.Find(), HasGround);
            if (person.OwnPicture is { } own)
            {
                _ = ShowOwnPicture(person, own);
            }
        }
    }

    /// <summary>A download that ends late must not cover somebody else.</summary>
    private async Task ShowOwnPicture(Person person, OwnPicture own)
    {
        if (await CustomPictures.Instance.GetCustomAvatar(own.Address, own.Id) is { } picture && Person == person)
        {
            Source = picture;
        }
    }
}
