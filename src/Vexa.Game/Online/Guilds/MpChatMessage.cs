namespace Vexa.Game.Online;

/// <summary>What a coach has said on the front steps.</summary>
public sealed class MpChatMessage
{
    public string GamerTag = "";
    public string CoachName = "";
    public string Text = "";

    /// <summary>Of his club.</summary>
    public string Color = "";

    public string Logo = "";

    /// <summary>By which his face is known.</summary>
    public string UserId = "";
}
