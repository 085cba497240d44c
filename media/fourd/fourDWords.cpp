// The lottery's own words.
#include "media/fourd/FourDLook.h"

namespace art {

// Chinese, English, Indonesian, Vietnamese, Thai.
std::string fourDWords() {
    // The text is a raw string, so whatever stands between the delimiters reaches the reader of
    // the JSON unchanged, even a remark or a line break. The languages are told apart only by
    // position: each array holds five texts in the order above, and leaving one out would shift
    // the later ones to the wrong language. A quotation mark within a text needs a backslash for
    // JSON, and a closing parenthesis directly before a quotation mark would end the C++ literal
    // early. Some texts of "quick_input" end in a blank that belongs to them. JSON allows no comma
    // after the last entry.
    return R"({
"back": ["返回", "BACK", "KEMBALI", "QUAY LẠI", "กลับ"],
"bethistory": ["投注记录", "MY BETS", "RIWAYAT", "LỊCH SỬ", "ประวัติ"],
"betting": ["投注", "BET", "PASANG", "ĐẶT CƯỢC", "แทงเลข"],
"quick_input": ["快速输入", "Quick ", "Cepat ", "Nhanh ", "ด่วน "],
"numberofbetting": ["号码", "Number", "Nomor", "Số", "เลข"],
"money_num": ["金额", "Amount", "Jumlah", "Tiền", "เงิน"],
"no_lottery": ["当天不开奖", "has no draw that day", "tidak diundi hari itu", "không quay số ngày đó", "ไม่ออกรางวัลวันนั้น"],
"first": ["头奖", "1st prize", "Juara 1", "Giải nhất", "รางวัลที่ 1"],
"second": ["二奖", "2nd prize", "Juara 2", "Giải nhì", "รางวัลที่ 2"],
"third": ["三奖", "3rd prize", "Juara 3", "Giải ba", "รางวัลที่ 3"],
"special": ["特别奖", "Special", "Spesial", "Giải đặc biệt", "รางวัลพิเศษ"],
"consolation": ["安慰奖", "Consolation", "Hiburan", "Giải an ủi", "รางวัลชมเชย"],
"first_short": ["头奖", "1st", "Ke-1", "Nhất", "ที่ 1"],
"second_short": ["二奖", "2nd", "Ke-2", "Nhì", "ที่ 2"],
"third_short": ["三奖", "3rd", "Ke-3", "Ba", "ที่ 3"],
"special_short": ["特别", "Spec.", "Spes.", "ĐB", "พิเศษ"],
"consolation_short": ["安慰", "Cons.", "Hibur", "An ủi", "ชมเชย"],
"closed": ["暂停投注", "Takes no bets", "Tidak menerima taruhan", "Không nhận cược", "งดรับแทง"],
"permute": ["全打", "Any order", "Bolak-balik", "Đảo số", "สลับเลข"],
"B": ["大", "Big", "Besar", "Lớn", "ใหญ่"],
"S": ["小", "Small", "Kecil", "Nhỏ", "เล็ก"],
"SA": ["头奖", "1st", "Ke-1", "Nhất", "ที่ 1"],
"total": ["合计", "Total", "Total", "Tổng", "รวม"],
"nextdraw": ["下一期", "Next draw", "Undian berikutnya", "Kỳ quay tới", "งวดถัดไป"],
"package": ["每注1的奖金：配套", "Prizes for a stake of 1: package", "Hadiah untuk taruhan 1: paket", "Thưởng cho cược 1: gói", "รางวัลต่อเดิมพัน 1: แพ็กเกจ"],
"clear": ["清除", "CLEAR", "HAPUS", "XÓA", "ล้าง"],
"placebet": ["确认投注", "PLACE BET", "PASANG TARUHAN", "XÁC NHẬN CƯỢC", "ยืนยันการแทง"],
"placed": ["投注成功", "Your bet is placed", "Taruhan diterima", "Đã đặt cược", "แทงสำเร็จ"],
"line": ["行", "Line", "Baris", "Dòng", "แถว"],
"invalid_number": ["请输入四位数字", "Write a number of four digits", "Tulis nomor empat angka", "Hãy nhập số có bốn chữ số", "กรุณากรอกเลขสี่หลัก"],
"invalid_amount": ["请输入金额，如 1.50", "Write an amount, like 1.50", "Tulis jumlah, misalnya 1.50", "Hãy nhập số tiền, ví dụ 1.50", "กรุณากรอกจำนวนเงิน เช่น 1.50"],
"over_limit": ["金额超出上限", "An amount is over the limit", "Jumlah melebihi batas", "Số tiền vượt giới hạn", "จำนวนเงินเกินกำหนด"],
"no_provider": ["请选择可投注的彩种", "Choose a lottery that takes bets", "Pilih pasaran yang buka", "Hãy chọn đài đang nhận cược", "กรุณาเลือกหวยที่เปิดรับ"],
"no_date": ["请选择开奖日期", "Choose a draw date", "Pilih tanggal undian", "Hãy chọn ngày quay", "กรุณาเลือกวันออกรางวัล"],
"too_late": ["该期已截止投注", "That draw takes no more bets", "Undian itu sudah ditutup", "Kỳ quay đó đã ngừng nhận cược", "งวดนั้นปิดรับแล้ว"],
"insufficient_fund": ["余额不足", "Your balance is too low for this slip", "Saldo Anda tidak cukup", "Số dư không đủ", "ยอดเงินไม่พอ"],
"history": ["全部", "All", "Semua", "Tất cả", "ทั้งหมด"],
"betrecord": ["未开奖", "Open", "Berjalan", "Chờ quay", "รอผล"],
"cancelrecord": ["已取消", "Cancelled", "Batal", "Đã hủy", "ยกเลิกแล้ว"],
"winlose": ["已开奖", "Drawn", "Diundi", "Đã quay", "ออกผลแล้ว"],
"hitrecord": ["中奖", "Won", "Menang", "Trúng", "ถูกรางวัล"],
"search": ["号码或注单", "Number or ticket", "Nomor atau tiket", "Số hoặc mã vé", "เลขหรือรหัสโพย"],
"alldates": ["全部日期", "All dates", "Semua tanggal", "Mọi ngày", "ทุกวัน"],
"norecords": ["没有记录", "No bets here", "Tidak ada taruhan", "Không có vé cược", "ไม่มีรายการ"],
"ticket": ["注单", "Ticket", "Tiket", "Vé", "โพย"],
"drawdate": ["开奖日", "Draw", "Undian", "Ngày quay", "งวด"],
"provider": ["彩种", "Lottery", "Pasaran", "Đài", "หวย"],
"outcome": ["结果", "Result", "Hasil", "Kết quả", "ผล"],
"cancelled": ["已取消", "Cancelled", "Dibatalkan", "Đã hủy", "ยกเลิกแล้ว"],
"lost": ["未中奖", "No prize", "Tidak menang", "Không trúng", "ไม่ถูก"],
"cancel": ["取消", "Cancel", "Batalkan", "Hủy", "ยกเลิก"],
"ask_cancel": ["取消这一注，还是整张注单？", "Cancel this bet, or its whole ticket?", "Batalkan taruhan ini, atau seluruh tiketnya?", "Hủy cược này, hay cả vé?",
               "ยกเลิกรายการนี้ หรือทั้งโพย"],
"cancel_bet": ["此注", "BET", "TARUHAN", "CƯỢC NÀY", "รายการนี้"],
"cancel_ticket": ["整单", "TICKET", "TIKET", "CẢ VÉ", "ทั้งโพย"],
"cancel_none": ["保留", "NEITHER", "TIDAK", "KHÔNG", "ไม่"]
})";
}

}  // namespace art
