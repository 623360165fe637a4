namespace Vexa.Game.Narrative;

/// <summary>A post on its way into the feed.</summary>
internal sealed class PersonaPost(BasePersonaEngine engine, string template) : TextDraft<PersonaPost>(engine, template)
{
    /// <summary>A name in front may begin with a small letter.</summary>
    public string Finished => Text.UcFirst();

    /// <summary>Makes the choices before names are put in, so that a choice may hold a name.</summary>
    public PersonaPost Choose() => Become(Texts.ReplaceAlternativeTexts(Text, '|'));

    public PersonaMessage PostByReporter() => PostBy(engine.GetRandomReporter(), true, 0);

    public PersonaMessage PostBy(PersonaCommentator author, bool shouldSave, int priority) =>
        engine.AddGenericMessage(author, Finished, shouldSave, priority, null);

    public PersonaMessage PostByFan(bool shouldSave) => engine.AddFanMessage(Finished, shouldSave);

    public PersonaMessage PostBy(string author, string? authorId, bool shouldSave, int priority) =>
        engine.AddGenericMessage(author, Finished, shouldSave, priority, authorId);
}
