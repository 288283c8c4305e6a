using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Calls her scythe or Grom-vessa back, and hits harder with a tool or mascot.</summary>
public sealed class qBP02_058 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WhatsUp(card), new DeadBeatBonus(card, host)];

    sealed class WhatsUp(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, IsHers, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        // By the printed name alone: other spellings of it do not work here.
        static bool IsHers(CardInstance card) => card.Definition.Name is "Arkenvo Poscavel's Scythe" or "Grom-vessa";
    }

    sealed class DeadBeatBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Dead Beat")
    {
        protected override int Amount => 30;

        protected override bool Applies(GameState state) => Equipment.IsWith(Host);
    }
}
