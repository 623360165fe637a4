using System.Reflection;

namespace Vexa.Game.Tests.Services;

/// <summary>The backend of this world, with something that happens whenever one of its operations is called.</summary>
public class TroubledBackend : DispatchProxy
{
    private readonly IGameBackend backend = BackendAccount.Instance.Backend;
    private string operation = "";
    private bool carriesOut;
    private Action trouble = () => { };

    /// <param name="operation">Its name.</param>
    /// <param name="carriesOut">Whether the operation itself comes before the trouble, or after it.</param>
    /// <param name="trouble">What happens; an exception reaches the caller.</param>
    public static IGameBackend Create(string operation, bool carriesOut, Action trouble)
    {
        IGameBackend troubled = Create<IGameBackend, TroubledBackend>();
        TroubledBackend own = (TroubledBackend)troubled;
        (own.operation, own.carriesOut, own.trouble) = (operation, carriesOut, trouble);
        return troubled;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        if (targetMethod!.Name != operation)
        {
            return targetMethod.Invoke(backend, args);
        }

        if (!carriesOut)
        {
            trouble();
        }

        object? answer = targetMethod.Invoke(backend, args);
        if (carriesOut)
        {
            trouble();
        }

        return answer;
    }
}
