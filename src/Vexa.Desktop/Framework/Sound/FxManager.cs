namespace Vexa.Desktop.Framework;

/// <summary>Sounds and music.</summary>
[NotBuiltYet]
public sealed class FxManager
{
    public enum AvailableSounds
    {
        CLICK,
        SOFT_CLICK,
        PRIMARY_CLICK,
        SUCCESS,
        TRAINING,
    }

    public static FxManager Instance => GameWorld.Current.Single<FxManager>();

    public void PlaySound(AvailableSounds sound, bool modulate)
    {
    }
}
