using System.Reflection;

namespace Vexa.Game.Tests.League;

/// <summary>An inbox that only notes which kind of message it was asked for, and fails at one kind if told so.</summary>
public class ListeningInbox : DispatchProxy
{
    private string? failing;

    public List<string> Kinds { get; } = [];

    public static (IPostmanEngine Inbox, List<string> Kinds) Create(string? failing = null)
    {
        IPostmanEngine inbox = Create<IPostmanEngine, ListeningInbox>();
        ListeningInbox listener = (ListeningInbox)inbox;
        listener.failing = failing;
        return (inbox, listener.Kinds);
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        string kind = targetMethod!.Name;
        Kinds.Add(kind);
        return kind == failing ? throw new InvalidOperationException("The letter got lost.") : null;
    }
}
