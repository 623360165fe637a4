namespace Vexa.Game.Narrative;

/// <summary>Supplies words that depend on who or what a text is about.</summary>
public abstract class BaseTextProducer
{
    public enum ContextType
    {
        City = 0,
        Job = 1,
    }

    public List<ContextType> ListInterestingContextTypes { get; init; } = [];

    public abstract string? GetTextForContext(ContextType contextType, ProducerContext context);

    public virtual bool IsInterestedInContext(ContextType contextType) => ListInterestingContextTypes.Contains(contextType);
}
