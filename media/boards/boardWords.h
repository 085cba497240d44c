// Words in the pictures that running lights and races share.
#pragma once

#include "media/paint/Texts.h"

namespace art::boardWords {

// The strings stand in a fixed order of languages: English, Chinese, Vietnamese, Indonesian, Thai.
// They carry no tag, so a new text must keep that order.
inline constexpr Texts jackpot{"JACKPOT", "彩金", "JACKPOT", "JACKPOT", "แจ็กพอต"};
inline constexpr Texts multiplier{"MULTIPLIER", "加倍", "NHÂN THƯỞNG", "PENGALI", "ตัวคูณ"};
// Promises both gestures, a tap for one chip and a hold for more.
inline constexpr Texts tapBox{"Tap a box to stake a chip, hold it for more. The button with the amount changes your chip.", "点投注格下一枚筹码，按住连续下注。点金额按钮更换筹码。",
    "Chạm ô để đặt một chip, giữ để đặt thêm. Nút số tiền dùng để đổi chip.",
    "Ketuk kotak untuk menaruh satu keping, tahan untuk menambah. Tombol berangka mengganti keping.",
    "แตะช่องเพื่อวางหนึ่งชิป กดค้างเพื่อวางเพิ่ม ปุ่มจำนวนเงิน ใช้เปลี่ยนชิป"};
inline constexpr Texts specialsTitle{"SPECIAL ROUNDS", "特别奖", "VÁN ĐẶC BIỆT", "PUTARAN KHUSUS", "รอบพิเศษ"};
// States two rules, that a jackpot adds to a win and that higher stakes raise its chance; change
// the words if these change.
inline constexpr Texts jackpotPays{"The jackpot comes by chance, on top of any win. Higher stakes bring it more often.", "彩金随机派发，不影响其他奖金；投注越高，机会越大。",
    "Jackpot đến ngẫu nhiên, cộng thêm vào tiền thắng. Cược cao hơn, cơ hội lớn hơn.",
    "Jackpot datang acak, di luar kemenangan. Taruhan lebih tinggi memperbesar peluang.",
    "แจ็กพอตออกแบบสุ่ม เพิ่มจากเงินรางวัล เดิมพันสูง มีโอกาสมากขึ้น"};

}  // namespace art::boardWords
