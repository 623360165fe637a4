namespace Vexa.Game.LifeSim;

/// <summary>Sends the museum's archeologists on expeditions and keeps what they bring back.</summary>
[NotBuiltYet]
public sealed class ExpeditionEngine
{
    public static ExpeditionEngine GetInstance() => GameWorld.Current.CareerSingle<ExpeditionEngine>();

    /// <summary>Whether the running expedition waits for a decision, or is back.</summary>
    public bool HasChoiceToMake() => false;
}
