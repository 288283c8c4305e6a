using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits harder at members with JP or ID, and sends a back member with Language a cheer of her color.</summary>
public sealed class qBP04_031 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TeaPartyAcrossTheSea(card, host), new Multilingual(card, host)];

    sealed class TeaPartyAcrossTheSea(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 30;
        protected override bool Applies(GameState state) =>
            state.Opponent(Controller).Stage.All().Any(member => Quiet.HasTag(member, "JP") || Quiet.HasTag(member, "ID"));
    }

    sealed class Multilingual(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Multilingual")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => new TeaPartyAcrossTheSea(Source, host).DamageOfHost(state);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Effects.SendCheerFromDeck(
            state, Controller, (cheer, friend) => cheer.Definition.Color == friend.TopDefinition.Color,
            Controller.Stage.Back.Where(member => Quiet.HasTag(member, "Language")), Prompts.OwnBackMember);
    }
}
