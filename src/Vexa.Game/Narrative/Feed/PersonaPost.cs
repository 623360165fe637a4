using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// A post that is being written: a template, and what its kind puts into it. A token that is part of a longer one comes after it.
/// Names can't be changed by what is put in later.
/// </summary>
internal sealed class PersonaPost(BasePersonaEngine engine, string template)
{
    private string text = template;

    /// <summary>A name in front may begin with a small letter.</summary>
    private string Finished => text.UcFirst();

    public PersonaPost Put(string token, string? name) => PutRichText(token, name?.EscapeTags());

    public PersonaPost Put(string token, int number) => PutRichText(token, number.ToString(CultureInfo.InvariantCulture));

    public PersonaPost PutBold(string token, string name) => PutRichText(token, name.EscapeTags().Bold());

    public PersonaPost PutLink(string token, SportsPlayer player) => PutRichText(token, engine.MakePlayerLink(player, true));

    /// <summary>"the Seattle Breakers", and "The Seattle Breakers" where a sentence begins.</summary>
    public PersonaPost PutTeam(string token, SportsTeam team)
    {
        text = text.PutTeam(token, team);
        return this;
    }

    /// <summary>"Breakers", for texts that say "the TEAM".</summary>
    public PersonaPost PutShortName(string token, SportsTeam team)
    {
        text = text.PutShortName(token, team);
        return this;
    }

    public PersonaPost PutBoldTeam(string token, SportsTeam team)
    {
        text = text.PutBoldTeam(token, team);
        return this;
    }

    /// <summary>He or she, his or her.</summary>
    public PersonaPost SpeakOf(SportsPlayer player)
    {
        text = engine.ReplaceGenderTexts(text, player);
        return this;
    }

    /// <summary>Makes the choices before names are put in, so that a choice may hold a name.</summary>
    public PersonaPost Choose()
    {
        text = engine.ReplaceAlternativeTexts(text, '|');
        return this;
    }

    public PersonaMessage PostByReporter() => PostBy(engine.GetRandomReporter(), true, 0);

    public PersonaMessage PostBy(PersonaCommentator author, bool shouldSave, int priority) =>
        engine.AddGenericMessage(author, Finished, shouldSave, priority, null);

    public PersonaMessage PostByFan(bool shouldSave) => engine.AddFanMessage(Finished, shouldSave);

    public PersonaMessage PostBy(string author, string? authorId, bool shouldSave, int priority) =>
        engine.AddGenericMessage(author, Finished, shouldSave, priority, authorId);

    private PersonaPost PutRichText(string token, string? name)
    {
        text = text.PutName(token, name);
        return this;
    }
}
