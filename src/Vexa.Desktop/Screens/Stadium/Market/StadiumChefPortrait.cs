using Avalonia;
using Vexa.Desktop.Screens.Clubhouse;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A chef in his hat, which is half as wide as the portrait.</summary>
public sealed class StadiumChefPortrait : CalvornComponent
{
    private static readonly Size Frame = new(200, 232);
    private static readonly Rect Hat = new(46, 0, 108, 74);

    private readonly AvatarView face = new() { HasGround = false };
    private readonly SceneView hat = new() { Scene = "show.toque" };

    public StadiumChefPortrait()
    {
        PlanPanel.SetPlace(face, new Rect(0, Frame.Height - 200, 200, 200));
        PlanPanel.SetPlace(hat, Hat);
        Content = new PlanPanel { Plan = Frame, Children = { face, hat } };
    }

    public void SetChef(StadiumChef chef)
    {
        hat.IsVisible = true;
        face.SetNpc(chef);
    }

    /// <summary>Nobody cooks here yet.</summary>
    public void SetCreationMode()
    {
        hat.IsVisible = false;
        face.SetDefaultAvatar();
    }
}
