namespace Vexa.Game.Services;

/// <summary>What the adviser says on a screen, the first time that it is shown.</summary>
public sealed class AlfredHelpMessage : HelpMessage
{
    public bool IsEnabled = true;

    /// <summary>Means nothing to somebody who only plays.</summary>
    public bool IsForCoaches;

    /// <summary>He goes on with these, one after the other.</summary>
    public List<AlfredSubsection> ListSecondarySections = [];

    public sealed class AlfredSubsection
    {
        public string Text = "";
        public List<Translation>? ListTranslations;

        public string GetText() => Translation.Find(ListTranslations) ?? Text;
    }
}
