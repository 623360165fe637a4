using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// A text that is being written: a template, and what its kind puts into it. A token that is part of a longer one comes after it.
/// Names can't be changed by what is put in later.
/// </summary>
internal abstract class TextDraft<TDraft>(BaseProceduralTextEngine texts, string template) where TDraft : TextDraft<TDraft>
{
    private protected BaseProceduralTextEngine Texts => texts;

    private protected string Text { get; set; } = template;

    public TDraft Put(string token, string? name) => PutRichText(token, name?.EscapeTags());

    public TDraft Put(string token, int number) => PutRichText(token, number.ToString(CultureInfo.InvariantCulture));

    public TDraft PutBold(string token, string name) => PutRichText(token, name.EscapeTags().Bold());

    public TDraft PutLink(string token, SportsPlayer player) => PutRichText(token, texts.MakePlayerLink(player, true));

    public TDraft PutRichText(string token, string? text) => Become(Text.PutName(token, text));

    /// <summary>"Coach Kristensen".</summary>
    public TDraft PutCoach(SportsTeam team) => Become(Text.PutCoach(BaseProceduralTextEngine.CoachToken, team));

    /// <summary>"the Seattle Breakers", and "The Seattle Breakers" where a sentence begins.</summary>
    public TDraft PutTeam(string token, SportsTeam team) => Become(Text.PutTeam(token, team));

    public TDraft PutTeam(string token, MinorTeam team) => Become(Text.PutTeam(token, team));

    /// <summary>"Breakers", for texts that say "the TEAM".</summary>
    public TDraft PutShortName(string token, SportsTeam team) => Become(Text.PutShortName(token, team));

    public TDraft PutBoldTeam(string token, SportsTeam team) => Become(Text.PutBoldTeam(token, team));

    /// <summary>He or she, his or her.</summary>
    public TDraft SpeakOf(SportsPlayer player) => Become(texts.ReplaceGenderTexts(Text, player));

    private protected TDraft Become(string text)
    {
        Text = text;
        return (TDraft)this;
    }
}
