namespace Vexa.Game.Studio;

/// <summary>
/// Answers the requests of one mode, and judges each as a server would: the buttons of the game are no check. It runs in the studio's world,
/// on a worker, one request after the other.
/// </summary>
internal abstract class StudioDesk
{
    /// <summary>How the paths begin that it answers. The desk with the longest fitting one is asked.</summary>
    public abstract IReadOnlyList<string> Paths { get; }

    /// <summary>Whether it also answers somebody who isn't logged in.</summary>
    public virtual bool IsOpenToAll => false;

    /// <param name="request">What was asked.</param>
    /// <param name="account">What a form changes in it is stored; what a question changes only if it says so (<see cref="StudioAccount.HasToBeStored"/>).</param>
    /// <exception cref="StudioRefusal">Nothing is stored then.</exception>
    public abstract object? Answer(StudioRequest request, StudioAccount account);

    /// <summary>Writes down what the mode knows of whoever plays here: energy, points, titles.</summary>
    public virtual void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
    }

    /// <summary>For a path that only begins like one of this desk's.</summary>
    protected static StudioRefusal Unknown() => new("studio_refused_unknown");
}
