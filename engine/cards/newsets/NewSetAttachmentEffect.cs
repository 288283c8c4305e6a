using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A tool, mascot or fan of the newest sets; its card number says what it does for the member who holds it.</summary>
public abstract partial class NewSetAttachmentEffect : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (Effects.HolderOf(self, state) is { } host) yield return new AttachedEffect(self, host);
    }

    sealed partial class AttachedEffect(CardInstance source, VeskamemStack host) : HostBonus(source, host)
    {
        string? Number => Source.Definition.CardNumber;
        bool IsAttached => Host.Attached.Contains(Source);
        bool HostIsCenter => Host == Controller.Stage.Center;
        bool HostIsSecond => Host.TopDefinition.BloomLevel == BloomLevel.Second;

        bool HostIs(string name) => CardNames.Is(Host, name);

        bool HostHasCheer(CardColor color) => Host.Attached.Exists(card => Effects.IsCheerOf(card, color));
    }
}
