// The data folders of this checkout. Only checkout.cpp holds their paths, so that checkouts can share all other code.
#pragma once

#include <filesystem>

namespace checkout {
std::filesystem::path texts();
std::filesystem::path packs();  // the folder of the finished packs
}  // namespace checkout
