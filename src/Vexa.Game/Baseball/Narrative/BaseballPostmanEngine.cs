namespace Vexa.Game.Baseball;

/// <summary>The inbox of a baseball coach: he gets the letters that every coach gets, and one more.</summary>
public sealed class BaseballPostmanEngine : BasePostmanEngine
{
    /// <summary>Tells the coach that he can play against others.</summary>
    public void SendMpMessage() => Write(PostmanData.ListMpMessages).SendMail(MpTag);
}
