// Files and folders that are dear to make, kept under the digest of what makes them. Threads, programs and checkouts
// may share them: one makes, the others wait, and nobody sees half of one. Nobody waits for a thread of idle priority.
#pragma once

#include <filesystem>
#include <functional>
#include <string>

// `make` writes to the path that it is given. Other versions go when nobody has asked for them for a while.
std::filesystem::path kept(const std::filesystem::path& versions, const std::string& digest,
                           const std::function<void(const std::filesystem::path&)>& make);
