/*
 * Answers the engine's "[producer:Job]" tag with a label chosen by the runtime type of the
 * context's person, but is asked only if ListInterestingContextTypes holds Job.
 */
namespace Vexa.Game.Narrative;

/// <summary>Names the job of the person that a text is about.</summary>
public sealed class NpcTextProducer : BaseTextProducer
{
    public string GenericLabel { get; init; } = "";
    public string MinorCoachLabel { get; init; } = "";
    public string ScoutLabel { get; init; } = "";
    public string ChefLabel { get; init; } = "";

    /// <summary>
    /// With no person set the result is null, and the engine then drops the tag from the text.
    /// </summary>
    public override string? GetTextForContext(ContextType contextType, ProducerContext context) => contextType != ContextType.Job
        ? null
        : context.CurrentNpc switch
        {
            null => null,
            MinorCoach => MinorCoachLabel,
            Scout => ScoutLabel,
            StadiumChef => ChefLabel,
            _ => GenericLabel,
        };
}
