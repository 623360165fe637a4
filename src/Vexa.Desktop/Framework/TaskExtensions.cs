namespace Vexa.Desktop.Framework;

public static class TaskExtensions
{
    /// <summary>For work that nobody awaits: when it fails, the player is told and the log has the details, as with any click.</summary>
    public static async void Watch(this Task work) => await work;
}
