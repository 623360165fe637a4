namespace Vexa.Game.Studio;

/// <summary>Accounts: whoever plays here, and every other coach by his gamer tag.</summary>
internal sealed class UserDesk : StudioDesk
{
    private const string ProfilePath = "users/profile/";

    public override IReadOnlyList<string> Paths => ["users/login", "users/me", ProfilePath];

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "users/login" => Name(StudioWorld.Describe(account, request.Visitor), request["gamerTag"]),
        "users/me" => StudioWorld.Describe(account, request.Visitor),
        _ when request.Path.StartsWith(ProfilePath, StringComparison.Ordinal) => FindCoach(request, account),
        _ => throw Unknown(),
    };

    private static ZarnUser? FindCoach(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        return coaches.Find(request.GetRest(ProfilePath)) is { } coach ? coaches.Describe(coach, account) : null;
    }

    /// <summary>A new account has no name at the backend yet when it comes here.</summary>
    private static ZarnUser Name(ZarnUser user, string gamerTag)
    {
        user.gamerTag = string.IsNullOrEmpty(user.gamerTag) ? gamerTag : user.gamerTag;
        return user;
    }
}
