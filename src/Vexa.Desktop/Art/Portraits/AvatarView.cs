using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>
/// Shows somebody of the game: with the picture that the user chose for him, or with his drawn face. The operations answer whether
/// there is a portrait to show.
/// </summary>
public sealed class AvatarView : Portrait
{
    /// <summary>For rows of a list; the same as <see cref="SetPlayer(SportsPlayer?, SportsTeam?)"/>.</summary>
    public static readonly StyledProperty<SportsPlayer?> PlayerProperty = AvaloniaProperty.Register<AvatarView, SportsPlayer?>(nameof(Player));

    private const int UnknownAge = 27;

    public SportsPlayer? Player
    {
        get => GetValue(PlayerProperty);
        set => SetValue(PlayerProperty, value);
    }

    /// <summary>Dressed in the jersey of the given team, or of the one that he plays for.</summary>
    public bool SetPlayer(SportsPlayer? player, SportsTeam? team = null)
    {
        IsVisible = player is not null;
        if (player is null)
        {
            return false;
        }

        Team = team ?? FindTeam(player);
        Show(Avatar.Of(player));
        return true;
    }

    public bool SetPlayer(CompactPlayer player)
    {
        IsVisible = true;
        string id = player.EventId ?? player.Name;
        Show(Avatar.Of(player.Avatar ?? "", id, player.IsFemale(), UnknownAge));
        return true;
    }

    /// <summary>Without a portrait of his own the character is shown by the given picture, or as a silhouette.</summary>
    public bool SetNpc(INpc npc, Picture? defaultAvatar = null)
    {
        string avatar = npc.GetAvatar();
        if (avatar.Length == 0)
        {
            SetDefaultAvatar(defaultAvatar);
            return false;
        }

        Show(Cast(npc) ?? new Person(npc.GetId(), npc.IsFemale(), GetAge(npc) ?? UnknownAge, GetRole(npc)) { OwnPicture = new OwnPicture(avatar, npc.GetId()) });
        return true;
    }

    public bool SetMyPlayerFriend(MyPlayerFriend friend)
    {
        IsVisible = friend.Avatar.Length > 0 && !friend.Avatar.StartsWith("http", StringComparison.Ordinal);
        if (IsVisible)
        {
            string name = Avatar.GetName(friend.Avatar);
            Show(new Person(name, name.Contains("female", StringComparison.Ordinal), UnknownAge, Role.Player));
        }

        return IsVisible;
    }

    /// <summary>One of the game's own portraits, such as "default/npc_portrait_male_3", at the age of whoever is to wear it.</summary>
    public bool LoadDefaultAvatar(string avatar, int? age = null)
    {
        if (Person.FromPortraitName(Avatar.GetName(avatar)) is not { } person)
        {
            return false;
        }

        Show(person with { Age = age ?? person.Age });
        return true;
    }

    public void SetDefaultAvatar(Picture? picture = null)
    {
        Person = null;
        Source = picture ?? new SilhouettePicture(HasGround);
    }

    /// <summary>Whoever wears one of the game's own portraits, at his age and in his clothes; nobody else.</summary>
    internal static Person? Cast(INpc npc) =>
        Person.FromPortraitName(Avatar.GetName(npc.GetAvatar())) is { } face ? face with { Age = GetAge(npc) ?? face.Age, Role = GetRole(npc) } : null;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PlayerProperty)
        {
            SetPlayer(Player);
        }
    }

    private static Role GetRole(INpc npc) => npc.GetNpcType() == Npc.NpcType.Coach ? Role.Coach : Role.Staff;

    private static int? GetAge(INpc npc) => npc switch
    {
        MinorCoach coach => coach.Age,
        Npc { Age: > 0 } other => other.Age,
        _ => null,
    };

    private void Show(Person person)
    {
        Person = person;
        Refresh();
    }

    private static BasketballTeam? FindTeam(SportsPlayer player) =>
        GameWorld.Current.IsBusy ? null : BasketballDataContainer.Instance.GetSeason()?.GetPlayerTeamById(player.Id);
}
