/*
 * Shows one person's portrait with a chosen expression, or a hat when there is nobody. The setters
 * and the two styled properties only store a value and call Refresh, which draws the picture anew
 * from all of them. The role given by SetChef or SetGuest decides whether Draw dresses the person
 * as a cook.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A chef in white, or one of those who judge chefs. In an empty kitchen a hat lies on the counter.</summary>
public sealed class StadiumChefPortrait : Panel
{
    public static readonly StyledProperty<bool> HasGroundProperty = AvaloniaProperty.Register<StadiumChefPortrait, bool>(nameof(HasGround));

    /// <summary>Where he looks: -1 to the left, 1 to the right.</summary>
    public static readonly StyledProperty<double> TurnProperty = AvaloniaProperty.Register<StadiumChefPortrait, double>(nameof(Turn));

    private readonly PictureView face = new() { CornerRadius = new CornerRadius(6) };
    private readonly SceneView hat = new() { Scene = "show.toque", VerticalAlignment = VerticalAlignment.Bottom, IsVisible = false };

    /// <summary>
    /// Null stands for the empty kitchen. The hat appears only with the next Refresh, so a new
    /// portrait is blank at first.
    /// </summary>
    private Person? person;
    private FaceExpression expression;

    public StadiumChefPortrait() => Children.AddRange([face, hat]);

    public enum FaceExpression
    {
        Smile = 0,
        Stars = 1,
        Bad = 2,
    }

    public bool HasGround
    {
        get => GetValue(HasGroundProperty);
        set => SetValue(HasGroundProperty, value);
    }

    public double Turn
    {
        get => GetValue(TurnProperty);
        set => SetValue(TurnProperty, value);
    }

    public void SetChef(StadiumChef chef) => Show(Person.Of(chef, Role.Chef));

    /// <summary>Somebody of the show, who doesn't cook tonight.</summary>
    public void SetGuest(StadiumChef guest) => Show(Person.Of(guest, Role.Coach));

    public void SetExpression(FaceExpression shown)
    {
        expression = shown;
        Refresh();
    }

    /// <summary>Nobody works here yet.</summary>
    public void SetCreationMode()
    {
        person = null;
        Refresh();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == HasGroundProperty || change.Property == TurnProperty)
        {
            Refresh();
        }
    }

    private void Show(Person shown)
    {
        person = shown;
        // A new face starts with a smile, so callers set another expression after the person. This
        // also does the redraw.
        SetExpression(FaceExpression.Smile);
    }

    private void Refresh()
    {
        hat.IsVisible = person is null;
        face.Source = person is null ? null : Draw(person);
    }

    private Picture Draw(Person shown)
    {
        SportsTeam? team = CoachedTeam.Find();
        bool isCook = shown.Role == Role.Chef;
        // The cast needs GetPortrait to return a PortraitPicture, because the face is changed
        // below. A cook's ground is left out here, as ChefPicture gets it instead.
        PortraitPicture portrait = (PortraitPicture)TeamUiUtils.GetPortrait(shown, team, HasGround && !isCook);
        (string mouth, double brows) = expression switch
        {
            FaceExpression.Stars => ("laugh", 1),
            FaceExpression.Bad => ("frown", -1),
            _ => ("smile", 0),
        };
        // Makes a changed copy of the record and leaves the picture from GetPortrait as it was.
        portrait = portrait with { Face = portrait.Face with { Turn = Turn, Tilt = 0, Mouth = mouth, BrowLift = brows } };
        // A cook's ground is the team's colour, or the house colour without a team. Without
        // HasGround it is null.
        return isCook ? new ChefPicture(portrait, HasGround ? team is null ? Look.HouseColor : TeamUiUtils.GetTeamColor(team) : null) : portrait;
    }
}
