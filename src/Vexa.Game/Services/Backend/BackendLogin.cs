namespace Vexa.Game.Services;

/// <summary>What a login at the backend brings.</summary>
/// <param name="SessionTicket">Proves to the studio's server who is playing.</param>
/// <param name="IsNewAccount">The account was created by this login.</param>
/// <param name="Entity">Whose files the player may store.</param>
public sealed record BackendLogin(string SessionTicket, bool IsNewAccount, EntityKey Entity)
{
    public override string ToString() => $"Login of {Entity.Type}, new account: {IsNewAccount}";
}
