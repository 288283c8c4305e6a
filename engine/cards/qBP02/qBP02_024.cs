using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Passes a cheer on to a member with JP.</summary>
public sealed class qBP02_024 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HeyHeyItsMeEffect(card)];

    sealed class HeyHeyItsMeEffect(CardInstance card) : ArtsEffect(card, "Hey hey, it's me~ Wistrova Sinthorva~")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardChoice.PickOptional(Effects.MovableCheers(Controller, IsJapanese), null, "Puedes elegir un cheer para mover") is not { } cheer) return;
            var holder = Controller.Stage.HolderOf(cheer);
            var receiver = Effects.ChooseHolder(Controller, cheer, member => member != holder && IsJapanese(member), "Elige uno de tus veskamem JP");
            if (receiver is not null && holder?.Attached.Remove(cheer) == true) Effects.AttachCheer(state, Controller, cheer, receiver);
        }

        static bool IsJapanese(VeskamemStack member) => Effects.HasTag(member, "JP");
    }
}
