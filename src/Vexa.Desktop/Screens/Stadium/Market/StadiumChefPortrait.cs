using Avalonia;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A chef in his hat, which is half as wide as the portrait.</summary>
public sealed class StadiumChefPortrait : CalvornComponent
{
    private static readonly Size Frame = new(200, 232);
    private static readonly Rect Hat = new(46, 0, 108, 74);
    private static readonly Rect HatOnCounter = new(20, 122, 160, 110);

    private readonly AvatarView face = new() { HasGround = false };
    private readonly SceneView hat = new() { Scene = "show.toque" };

    public StadiumChefPortrait()
    {
        PlanPanel.SetPlace(face, new Rect(0, Frame.Height - 200, 200, 200));
        Content = new PlanPanel { Plan = Frame, Children = { face, hat } };
    }

    public void SetChef(StadiumChef chef)
    {
        face.IsVisible = true;
        face.SetNpc(chef);
        PlanPanel.SetPlace(hat, Hat);
    }

    /// <summary>Nobody cooks here yet: the hat lies on the counter.</summary>
    public void SetCreationMode()
    {
        face.IsVisible = false;
        PlanPanel.SetPlace(hat, HatOnCounter);
    }
}
