namespace Vexa.Game.Narrative;

/// <summary>Nicknames for one kind of character.</summary>
public sealed class PersonaNicknameCategory
{
    /// <summary>The personality that they suit; 0 for any.</summary>
    public int Id;

    public string Text = "";
    public List<PersonaNickname> ListNicknames = [];
}
