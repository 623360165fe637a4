using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>Whether somebody sits on the front steps.</summary>
public sealed class MpChatInfo : MpApiResponse
{
    [JsonPropertyName("isOpen")]
    public bool IsOpen;
}
