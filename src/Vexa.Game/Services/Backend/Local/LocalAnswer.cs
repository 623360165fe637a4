namespace Vexa.Game.Services;

/// <summary>What a request was answered that has changed the account, in case it is asked again.</summary>
[SavedRecord]
internal sealed class LocalAnswer
{
    public string RequestId = "";
    public string Text = "";
}
